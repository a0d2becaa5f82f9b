using Tembra.Games.Guided.Sets.PageIntros;

namespace Tembra.Games.Guided.Game300;

/// <summary>A book is read page by page before the card game.</summary>
public sealed class GP_Game_300_ChallengeController : PageIntroController
{
    /// <summary>Brings the options out, to be seen.</summary>
    public void FadeOutOptions() => FadeInAllOptions();
}

/// <summary>An option, or the book's arrow.</summary>
public sealed class GP_Game_300_InteractionManager : PageArrow<GP_Game_300_ChallengeController>;
