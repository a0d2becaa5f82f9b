/*
 * Plays the show in which a right block breaks: ShowFirst sends the trail, swaps in the cracked
 * sprite, waits, then fades the ice and sets off the burst. The sprites and bursts come by index
 * from one IceBlockSet and are used again in later challenges, so SetUpOption has to undo what the
 * last show left behind. ShowAnswer takes the same path with an answer it builds itself. A
 * subclass supplies BlastTime, which ends the show.
 */
using Tembra.Art.Children;

namespace Tembra.Games.Sets.Ice;

/// <summary>
/// Every option is a block of ice, with a picture in it and a glow for its mark. A right one cracks, is hit by a trail
/// and bursts, and only then counts.
/// </summary>
public abstract class IceBlocksController : ChallengeController
{
    private const double CrackTime = 1.8;
    private const double IceFadeTime = 0.1;
    private const double DimTime = 0.35;
    private const float Dimmed = 0.5f;
    private const double SkipLinger = 0.2;

    public required SeekingTrail TrailObject;
    public required IceBlockSet blocks;
    public AudioClip iceCrack = Sounds.Snap;
    public AudioClip iceBlast = Sounds.Pop;
    public AudioClip trailHitClip = Sounds.Magic;

    /// <summary>Seconds from the burst until the answer counts.</summary>
    protected abstract double BlastTime { get; }

    protected static readonly PlayRules IceBlocksRules = PlayRules.ThreeTries with { TimesOut = false };

    public override PlayRules PlayRules => IceBlocksRules;

    /// <summary>
    /// Left empty, as ShowFirst has already turned the avatar and made it look up.
    /// </summary>
    public override void Celebrate() { }

    public override void SkipAnimFinished() => After(SkipLinger, base.SkipAnimFinished);

    protected override SpriteRenderer PictureOf(OptionDataContainer option) =>
        option.interactionObject.Part(OptionPart.Picture).Picture();

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        // This comes before the check for a sprite, so that a burst left active by the last show
        // is switched off even where the option is empty. Otherwise setting it active again would
        // change nothing.
        blocks.iceBlastParticle[index].Active = false;
        if (option.interactionOptionData.optionSprite is null)
            return;
        ShowMark(option, false);
        // The last show may have left this block cracked and faded to 0, so both its sprite and
        // its opacity are set back.
        IceOf(option).Sprite = blocks.iceSprite[index];
        Fade(IceOf(option), 1, IceFadeTime);
    }

    /// <summary>
    /// The burst comes 1.8 seconds after the trail sets off, and the task ends BlastTime later.
    /// </summary>
    protected override async Task ShowFirst(Answer answer)
    {
        TrailObject.FlyTo(answer.Object.Position);
        ShowMark(answer.Option);
        IceOf(answer.Option).Sprite = blocks.iceCrackSprite[answer.Index];
        audioManagerInstance.PlayAudioClip(iceCrack);
        ShowSideAvatar();
        PlayAvatarAnimation(ChildMoves.LookUp);
        audioManagerInstance.PlayAudioClip(trailHitClip);
        await WaitForSecondAsync(CrackTime);

        Fade(IceOf(answer.Option), 0, IceFadeTime);
        // Once IsLost holds, the filter lets no option through, and the others are not dimmed.
        foreach (var other in Options.Where(option => option != answer.Option && !IsLost))
            FadeEach([IceOf(other), PictureOf(other)], Dimmed, DimTime);
        audioManagerInstance.PlayAudioClip(iceBlast);
        blocks.iceBlastParticle[answer.Index].Active = true;
        await WaitForSecondAsync(BlastTime);
    }

    protected override Task ShowAnswer()
    {
        // One option must be correct, or First throws. Its index also picks the cracked sprite and
        // the burst.
        var (index, right) = Options.Index().First(option => option.Item.IsCorrect);
        return ShowFirst(new(ChallengeId, index, right, IsCorrect: true));
    }

    /// <summary>
    /// Silent, because ShowFirst plays the crack itself.
    /// </summary>
    protected override void PlayCorrectSound(Answer answer) { }

    protected override void OnWrong(Answer answer) => WiggleAsWrong(answer.Object);

    protected override void ReactToWrongAnswer() => ShowFrontAvatar();

    private static SpriteRenderer IceOf(OptionDataContainer option) =>
        option.interactionObject.Part(OptionPart.Holder).Picture();
}
