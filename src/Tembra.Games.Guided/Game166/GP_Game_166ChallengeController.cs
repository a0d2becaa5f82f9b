using Tembra.Games.Sets.Meetings;

namespace Tembra.Games.Guided.Game166;

/// <summary>The child meets the numbers in the intro, and is then asked for them.</summary>
public sealed class GP_Game_166ChallengeController : MeetingController;

public sealed class GP_Game_166InteractionManager : MeetingPicture;
