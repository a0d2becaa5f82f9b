using Tembra.Games.Challenge.Sets.Stories;

namespace Tembra.Games.Challenge.Game302;

/// <summary>A story told tap by tap, and then questions about it, of which the fourth has two answers.</summary>
public sealed class Game302_ChallengeOverrideScript : StoryIntroController;

public sealed class Game302_IntroInteraction : StoryTap;
