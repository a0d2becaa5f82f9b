/*
 * Switches what the scene's timeline shows: the card, its twinkle and the map. The timeline calls
 * the public methods in the order card in, twinkle on, twinkle off, card out, while new options
 * and wrong answers arrive through the overrides.
 */
namespace Tembra.Games.Challenge.Game385;

/// <summary>Each challenge has its map, and the timeline brings a card in and out. A wrong option wiggles.</summary>
public sealed class Game_385_ChallengeController : ChallengeController
{
    public const string Wiggle = "Wiggle";

    public required SceneObject card;
    public required SceneObject particleEffect;
    public required AudioClip cardOutAudio;
    public required AudioClip cardInAudio;

    /// <summary>By challenge.</summary>
    public required Sprite[] mapSprite;
    public required SceneObject referenceSprite;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { TimesOut = false };

    private AudioManager CardClip => audioManagerInstance;

    public void ActivateGameobject()
    {
        card.Active = true;
        CardClip.PlayAudioClip(cardInAudio);
    }

    public void DeactivateGameobject() => card.Active = false;

    public void ActivateParticleEffect() => particleEffect.Active = true;

    public void DeactivateParticleEffect()
    {
        // The sound of leaving starts here, although the card stays visible until
        // DeactivateGameobject.
        particleEffect.Active = false;
        CardClip.PlayAudioClip(cardOutAudio);
    }

    protected override void OnOptionsShown(int challenge) => ChangeSprite();

    protected override void OnWrong(Answer answer) => answer.Object.Get<Animator>()?.SetTrigger(Wiggle);

    /// <summary>
    /// ChallengeId counts from 1, so challenge 1 shows mapSprite[0]. The array needs an entry for
    /// every challenge, or this throws.
    /// </summary>
    private void ChangeSprite() => referenceSprite.Picture().Sprite = mapSprite[ChallengeId - 1];
}
