using Tembra.Games.Sets.MiddlePictures;

namespace Tembra.Games.Guided.Game043;

/// <summary>A card game with a middle picture, whose speakers change over by signal.</summary>
public sealed class GP_Game_043ChallengeController : MiddlePictureController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Card with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
        };

    protected override void OnAnswerSeen(int challenge) => FadeOutMiddleOption();
}
