using Tembra.Games.Assessment.Sets.Bathing;

namespace Tembra.Games.Assessment.Game013;

/// <summary>The zebra game whose herd runs only when the timeline says so.</summary>
public sealed class Refresh_EE_Game_013ChallengeController : ZebraBathController;

public sealed class Refresh_EE_Game_013InteractionManager : ZebraBathOption;
