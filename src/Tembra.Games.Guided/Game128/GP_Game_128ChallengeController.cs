using Tembra.Games.Sets.Meetings;

namespace Tembra.Games.Guided.Game128;

/// <summary>Before the first challenge the child taps clouds, step by step, to hear their letters.</summary>
public sealed class GP_Game_128ChallengeController : MeetingController;

public sealed class GP_Game_128InteractionManager : MeetingPicture;
