namespace Tembra.Games.Challenge.Game009;

/// <summary>
/// Lets the timeline fade the options, or single objects, by the game's fade settings. It lies beside the controller.
/// </summary>
public sealed class FadeObjectBySignalHelper : Component
{
    private const float OpaqueAbove = 0.9f;

    private ChallengeController challengeController => Owner.Require<ChallengeController>();
    private VisualEffetManager effetManager => challengeController.effectManagerInstance;
    private bool HasSeveralSprites => challengeController.Rules.optionHasMultipleSprites;

    private IEnumerable<SpriteRenderer> Pictures =>
        challengeController.Options.SelectMany(option =>
            HasSeveralSprites ? option.FadingSprites() : [option.interactionObject.Picture()]
        );

    public void FadeInAllSpritesInOpportunity() => challengeController.FadeEach(Pictures, 1);

    /// <param name="fadeValue">Not used where options have several pictures: those dim as a wrong answer does.</param>
    public void FadeOutAllSpritesInOpportunity(float fadeValue) =>
        challengeController.FadeEach(
            Pictures.Where(picture => picture.Alpha > OpaqueAbove),
            HasSeveralSprites ? effetManager.fadeValue : fadeValue
        );

    public void FadeInSpecificSprite(SceneObject thing) => challengeController.Fade(thing, 1);

    public void FadeOutSpecificSprite(SceneObject thing) => challengeController.Fade(thing, effetManager.fadeValue);

    public void FadeOutSpecificSpriteCompletely(SceneObject thing) => challengeController.Fade(thing, 0);
}
