namespace Tembra.Games.Guided.Game320;

/// <summary>A card game whose answer is given some time once it has been lost.</summary>
public sealed class GP_Game_320_ChallangeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.FramedCards with { SkipFadeTime = 0.75 };
}
