import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import { apiClient, EnrollmentStatus, RolloutStatus } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { REST_ENDPOINTS } from '../model/endpoints';
import { toStatus } from '../model/failures';
import { rollout } from './replies';

/** Whether the client takes part in a feature that not everybody has yet. */
export const fetchFractionalRolloutFeature = createAsyncThunk(
  'staggeredRollout',
  async (name: string, { rejectWithValue }) => {
    try {
      const path = `${REST_ENDPOINTS.STAGGERED_ROLLOUT_FEATURES}/${encodeURIComponent(name)}`;
      const { feature } = await read(apiClient.get<unknown>(path), rollout);
      const isRolledOut =
        feature?.status === RolloutStatus.Active || feature?.status === RolloutStatus.Completed;
      return isRolledOut && feature.enrollmentInformation?.status === EnrollmentStatus.Enrolled;
    } catch (error) {
      return rejectWithValue(toStatus(error));
    }
  },
);

const initialState = {
  fractionalOrdersEnrollmentIsLoading: true,
  fractionalOrdersEnrolled: false,
};

export type StaggeredRolloutState = typeof initialState;

export const staggeredRollout = createSlice({
  name: 'staggeredRollout',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(fetchFractionalRolloutFeature.fulfilled, (_, { payload }) => ({
        fractionalOrdersEnrollmentIsLoading: false,
        fractionalOrdersEnrolled: payload,
      }))
      .addCase(fetchFractionalRolloutFeature.rejected, () => ({
        fractionalOrdersEnrollmentIsLoading: false,
        fractionalOrdersEnrolled: false,
      })),
}).reducer;
