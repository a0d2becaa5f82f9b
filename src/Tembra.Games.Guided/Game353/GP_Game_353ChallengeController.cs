using Tembra.Games.Sets.Meetings;

namespace Tembra.Games.Guided.Game353;

/// <summary>
/// Before the challenges the child taps blocks, step by step, to hear their sounds. A block that was found is no longer
/// among the options.
/// </summary>
public sealed class GP_Game_353ChallengeController : MeetingController
{
    public override PlayRules PlayRules =>
        field ??= base.PlayRules with { RefreshesOptionsAfterCorrect = false, RefreshesOptionsAtEnd = false };
}

public sealed class GP_Game_353InteractionManager : MeetingPicture;
