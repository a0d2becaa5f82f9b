namespace Tembra.Games.Challenge.Game611;

/// <summary>The child finds every right answer, and may rock the shells meanwhile. An answer's feedback stills them.</summary>
public sealed class Override_Game_611_ChallengeController : FindingController
{
    private const double MaterialFadeTime = 0.2;

    public required SceneObject objTofade;

    public delegate void StopAllWiggling();

    public event StopAllWiggling? stopAllwigging;

    public void FadeOutMaterial() => FadeMaterialSprite(0);

    public void FadeInMaterial() => FadeMaterialSprite(1);

    protected override void OnOptionsShown(int challenge)
    {
        if (!effectManagerInstance.shouldOptionsFadeInOnStart)
            return;
        foreach (var option in Options)
        {
            Fade(option.Marker, 1, MarkerFadeTime);
            option.Marker.Owner.Active = false;
        }
    }

    protected override void OnCorrect(Answer answer)
    {
        answer.Option.Marker.Owner.Active = true;
        base.OnCorrect(answer);
    }

    protected override void OnFeedback() => stopAllwigging?.Invoke();

    protected override void OnSkip(int challenge) => FadeOutMaterial();

    private void FadeMaterialSprite(float fadeValue) => objTofade.FadeTo(fadeValue, MaterialFadeTime).Ease(Ease.Linear);
}
