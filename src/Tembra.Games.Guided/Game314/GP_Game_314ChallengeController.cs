using Tembra.Games.Sets.Meetings;

namespace Tembra.Games.Guided.Game314;

/// <summary>Before the first challenge the child taps letters, step by step, to hear their sounds.</summary>
public sealed class GP_Game_314ChallengeController : MeetingController;

public sealed class GP_Game_314InteractionManager : MeetingPicture;
