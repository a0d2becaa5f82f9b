using Tembra.Games.Sets.MiddlePictures;

namespace Tembra.Games.Guided.Game118;

/// <summary>A card game whose middle picture starts each challenge unseen, until the timeline fades it in.</summary>
public sealed class GP_Game_118_ChallengeController : MiddlePictureController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Card with
        {
            Mouths = Mouths.Alternate | Mouths.GesturesAtEnd,
            ShowsOnlyChallengeChild = true,
        };

    public void FadeInMiddleOpt() => FadeInMiddleOption();

    protected override void OnChallengeStarting(int challenge)
    {
        middleImage.Sprite = middleImages[challenge - 1];
        Blank(middleImage);
    }

    protected override void OnAnswerSeen(int challenge) => FadeOutMiddleOption();
}
