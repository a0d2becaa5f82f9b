using Tembra.Games.Challenge.Sets.OrderedLights;

namespace Tembra.Games.Challenge.Game400;

/// <summary>The script of an instrument, and of a star in the ending.</summary>
public sealed class Game_400InteractionManager : LightOption;
