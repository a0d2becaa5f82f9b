using Tembra.Games.Sets.MiddlePictures;

namespace Tembra.Games.Guided.Game024;

/// <summary>A card game whose middle picture fades in with each challenge and out at its end.</summary>
public sealed class GP_Game_024_ChallengeController : MiddlePictureController
{
    public override PlayRules PlayRules { get; } = PlayRules.Card with { DemoOption = 0 };

    protected override void OnAnswerSeen(int challenge) => FadeOutMiddleOption();
}
