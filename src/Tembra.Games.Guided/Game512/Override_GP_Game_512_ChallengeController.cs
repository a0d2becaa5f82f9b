/*
 * Adjusts the framed-hint rules for a game with two right boxes; the scene reads DemoOption to
 * find the box that the demonstration leaves over.
 */
using Tembra.Games.Guided.Sets.MiddlePictures;

namespace Tembra.Games.Guided.Game512;

public sealed class Override_GP_Game_512_ChallengeController : MiddleFrameController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            DemoOption = 1,
            SkipFadeTime = 0.35,
            RefreshesOptionsAfterCorrect = true,
            GrowTime = 0.15,
            HintTime = 0.5,
        };
}
