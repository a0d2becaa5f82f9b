/*
 * Plays out a tap game on blocks of ice, with SetUpOption freezing each block and Show breaking
 * the one that was answered rightly. Show holds the answer back for CrackTime plus the BlastTime
 * of the derived game. The sprites and bursts in blocks are read by option index, so they must be
 * in the order of the options.
 */
using Tembra.Art.Children;
using Tembra.Games.Challenge.Shared;

namespace Tembra.Games.Challenge.IceBlocks;

/// <summary>
/// Every option is a block of ice with three children: the ice, the picture in it, and a glow. A right one cracks, is
/// hit by a trail and bursts, and only then counts.
/// </summary>
public abstract class IceBlocksController : HomingTrailController
{
    private const double CrackTime = 1.8;
    private const double IceFadeTime = 0.1;
    private const double DimTime = 0.35;
    private const float Dimmed = 0.5f;
    private const double SkipLinger = 0.2;

    /// <summary>
    /// Needs an ice sprite, a cracked sprite and a burst for each option index.
    /// </summary>
    public required IceBlockSet blocks;
    public AudioClip iceCrack = Sounds.Snap;
    public AudioClip iceBlast = Sounds.Pop;
    public AudioClip trailHitClip = Sounds.Magic;

    /// <summary>Seconds from the burst until the answer counts.</summary>
    protected abstract double BlastTime { get; }

    protected static readonly PlayRules IceBlocksRules = PlayRules.Plain with { TimesOut = false };

    public override PlayRules PlayRules => IceBlocksRules;

    public override void Celebrate() { }

    /// <summary>
    /// The base step is put off by 0.2 seconds.
    /// </summary>
    public override void SkipAnimFinished() => After(SkipLinger, base.SkipAnimFinished);

    protected override SpriteRenderer PictureOf(OptionDataContainer option) =>
        option.interactionObject.Children[1].Picture();

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        // The burst is switched off even for an option without a picture, so that Show can start
        // it afresh.
        blocks.iceBlastParticle[index].Active = false;
        if (option.interactionOptionData.optionSprite is null)
            return;
        (IceOf(option).Sprite, option.interactionObject.Children[2].Active) = (blocks.iceSprite[index], false);
        Fade(IceOf(option), 1, IceFadeTime);
    }

    protected override async Task Show(Answer answer)
    {
        (IceOf(answer.Option).Sprite, answer.Object.Children[2].Active) = (blocks.iceCrackSprite[answer.Index], true);
        audioManagerInstance.PlayAudioClip(iceCrack);
        ShowSideAvatar();
        PlayAvatarAnimation(ChildMoves.LookUp);
        audioManagerInstance.PlayAudioClip(trailHitClip);
        // The cracked ice stays for 1.8 seconds before it bursts.
        await WaitForSecondAsync(CrackTime);

        Fade(IceOf(answer.Option), 0, IceFadeTime);
        // The answered option is left out, so its picture stays bright while the others drop to
        // half opacity.
        foreach (var other in Options.Where(option => option != answer.Option))
            FadeEach([IceOf(other), PictureOf(other)], Dimmed, DimTime);
        audioManagerInstance.PlayAudioClip(iceBlast);
        blocks.iceBlastParticle[answer.Index].Active = true;
        await WaitForSecondAsync(BlastTime);
    }

    /// <summary>
    /// Left empty because Show plays its own sounds for a right answer.
    /// </summary>
    protected override void PlayCorrectSound(Answer answer) { }

    protected override void OnWrong(Answer answer) => Wiggles.Shake(answer.Object);

    protected override void ReactToWrongAnswer() => ShowFrontAvatar();

    private static SpriteRenderer IceOf(OptionDataContainer option) => option.interactionObject.Children[0].Picture();
}
