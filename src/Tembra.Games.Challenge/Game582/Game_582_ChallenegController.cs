using Tembra.Games.Challenge.Markers;

namespace Tembra.Games.Challenge.Game582;

/// <summary>Right answers are marked only while more are to be found, and a middle picture shows what to look for.</summary>
public sealed class Game_582_ChallenegController : SiblingMarkerController
{
    private const int LastEnlargingChallenge = 2;
    private const double RevealTime = 0.1;
    private const double MiddleFadeTime = 0.2;

    public required SceneObject middleObj;
    public required Sprite[] midlSprite;

    public void FadeInOptions() => FadeOptions(_ => true, RevealTime, 1);

    public void fadeInObj(SceneObject obj) => Fade(obj, 1, MiddleFadeTime);

    public void ChangeTheMiddleImg() => middleObj.Picture().Sprite = midlSprite[ChallengeId - 1];

    protected override void OnOptionsShown(int challenge)
    {
        ResizeOptions(1, seconds: 0);
        ChangeTheMiddleImg();
    }

    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        if (ChallengeId <= LastEnlargingChallenge)
            answer.Object.Scale = new Vector2(Grown);
    }

    protected override void OnMoreToFind(Answer answer) => MarkerOf(answer.Object).Active = true;

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
            HideMarkers();
        return base.PlayFeedback(answer);
    }

    protected override void OnGivingUp(int challenge) => HideMarkers();

    protected override void OnSkip(int challenge)
    {
        HideMarkers();
        Fade(middleObj, 0, SkipFadeTime);
    }

    private void HideMarkers()
    {
        foreach (var marker in Markers)
            marker.Active = false;
    }
}
