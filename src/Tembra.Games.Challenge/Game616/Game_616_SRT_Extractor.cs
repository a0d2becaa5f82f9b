using Tembra.Games.Mechanics.Books;

namespace Tembra.Games.Challenge.Game616;

/// <summary>Also holds the captions of the starred lines, which are spoken outside the timeline.</summary>
public sealed class Game_616_SRT_Extractor : ReadingCaptions
{
    protected override void OnCreate()
    {
        base.OnCreate();
        ParseExtraOneShotAudios();
    }
}
