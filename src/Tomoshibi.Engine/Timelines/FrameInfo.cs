namespace Tomoshibi.Engine;

/// <summary>One evaluation of a timeline.</summary>
/// <param name="FrameId">Another one for each evaluation of any director, also at the same time.</param>
/// <param name="Delta">Seconds of the timeline since the evaluation before; below 0 when it went back.</param>
/// <param name="Weight">How much the clip counts: 0 to 1. A mixer counts in full.</param>
public readonly record struct FrameInfo(ulong FrameId, float Delta, float Weight);
