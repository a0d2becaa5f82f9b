using Tembra.Games.Sets.Meetings;

namespace Tembra.Games.Guided.Game353;

/// <summary>Before the challenges the child taps blocks, step by step, to hear their sounds.</summary>
public sealed class GP_Game_353ChallengeController : MeetingController;

public sealed class GP_Game_353InteractionManager : MeetingPicture;
