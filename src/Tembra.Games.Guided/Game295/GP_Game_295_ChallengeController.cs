using Tembra.Games.Guided.Sets.PageIntros;

namespace Tembra.Games.Guided.Game295;

/// <summary>A book is read page by page before the card game.</summary>
public sealed class GP_Game_295_ChallengeController : PageIntroController;

/// <summary>An option, or the book's arrow.</summary>
public sealed class GP_Game_295_InteractionManager : PageArrow<GP_Game_295_ChallengeController>;
