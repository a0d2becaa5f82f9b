/*
 * Runs a tap challenge in which speech can move to a second mouth while host and avatar are faded
 * out. FadeOutCharacters and FadeInCharacters mirror each other: both fade the two figures, set
 * their colliders and pick the mouth, so one undoes the other. FadeAvatarAndHost alone changes the
 * look and leaves taps and mouth as they were. RevealOptions makes the options transparent, and
 * FadeInAllOptions is the separate call that brings them in.
 */
namespace Tembra.Games.Challenge.Game407;

/// <summary>
/// The timeline fades host and avatar out while the host's likeness speaks. A skip only fades the options.
/// </summary>
public sealed class Game_407ChalengeController : ChallengeTapController
{
    public required Animator hostAnimator;
    public required Animator avatarAnimator;
    public required SpriteResolver hostMoutResolver;
    public required SpriteResolver hostUIMoutResolver;
    public required FigureMaterial AvatarMaterial;
    public required FigureMaterial HostMaterial;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.Never,
            SkipFadeTime = null,
        };

    public void FadeInAllOptions() => FadeInAllOptionSprites();

    public void FadeOutCharacters()
    {
        FadeAvatarAndHost(true);
        LetCharactersBeTapped(false);
        SwitchToHostUIResolver();
    }

    public void FadeInCharacters()
    {
        FadeAvatarAndHost(false);
        LetCharactersBeTapped(true);
        SwitchToHostResolver();
    }

    public void FadeAvatarAndHost(bool fadeout) => FigureMaterial.Fade(this, fadeout, AvatarMaterial, HostMaterial);

    public void SwitchToHostResolver() => this.SpeakWith(hostMoutResolver, gestures: true);

    public void SwitchToHostUIResolver() => this.SpeakWith(hostUIMoutResolver, gestures: false);

    protected override void RevealOptions()
    {
        // White with alpha 0 hides the picture without tinting it, so a later fade only has to
        // raise the alpha.
        foreach (var option in Options)
            option.interactionObject.Picture().Color = Color.White.WithAlpha(0);
    }

    private void LetCharactersBeTapped(bool allowed) =>
        hostAnimator.Owner.Require<Collider>().Enabled = avatarAnimator.Owner.Require<Collider>().Enabled = allowed;
}
