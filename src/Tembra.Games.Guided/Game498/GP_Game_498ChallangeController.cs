namespace Tembra.Games.Guided.Game498;

/// <summary>Adds a middle picture and tap areas that follow each option's outline. In challenge 2 one option bounces.</summary>
public sealed class GP_Game_498ChallangeController : GuidedController
{
    public const int BouncingChallenge = 2;
    public const int BouncingOption = 1;
    private const double SignalFadeTime = 0.5;

    private static readonly AnimationClip Bounce = new AnimationClip("bounce", 0.4f, ClipEnd.Loop)
        .Eased(Ease.Linear)
        .Move("", (0, 0, 0), (0.1f, 0, 0.37f), (0.3f, 0, -0.37f), (0.4f, 0, 0));

    public required SceneObject middleObject;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> MiddleOptionSprites;

    public required SpriteBorder spriteBorder;
    private Animator? bounce;
    public override PlayRules PlayRules => PlayRules.Growing;

    protected override void OnAnswer(Answer answer) => ResetWiggle();

    public void FadeInAllOption()
    {
        ShowSpriteImmediately(SignalFadeTime);
        Fade(middleObject, 1, SignalFadeTime);
    }

    public void FadeAllObjects()
    {
        FadeAllOptions(SignalFadeTime);
        Fade(middleObject, 0, SignalFadeTime);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        ResetWiggle();
        foreach (var option in Options.Select(option => option.interactionObject))
        {
            option.Get<Collider>()?.Destroy();
            option.Add(PolygonCollider.Around(option.Picture().Sprite!));
            spriteBorder.UpdateBorder(option);
        }
        Blank(middleObject.Picture());
        middleObject.Picture().Sprite = MiddleOptionSprites[challenge - 1];
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (challenge == BouncingChallenge)
            bounce ??= OptionObject(BouncingOption).Add(new Animator { States = new AnimationSet(Bounce) });
    }

    private void ResetWiggle()
    {
        Wiggles.StopAll();
        bounce?.Reset();
        bounce?.Destroy();
        bounce = null;
    }

    protected override void OnAnswerSeen(int challenge) => Fade(middleObject, 0, SkipFadeTime);
}
