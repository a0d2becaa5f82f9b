using Tembra.Games.Challenge.Sets.OrderedLights;

namespace Tembra.Games.Challenge.Game391;

/// <summary>The ordered-tap game in which each option is lit once.</summary>
public sealed class Game_391ChallengeController : LightsController;

public sealed class Game_391InteractionManager : LightOption;
