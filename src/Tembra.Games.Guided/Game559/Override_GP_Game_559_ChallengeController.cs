using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game559;

public sealed class GP_Game_559_BackGroundSprite : BackGroundSprite;

/// <summary>The demonstration presses the first card, and the game's first request for a hint is passed over.</summary>
public sealed class Override_GP_Game_559_ChallengeController : GivenObjectController<GP_Game_559_BackGroundSprite>;
