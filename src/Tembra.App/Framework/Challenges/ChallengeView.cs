/*
 * Listens to two static events of the controller while enabled, and turns the current challenge's
 * visibility flags into active or inactive option objects. A new challenge first shows its options
 * and then applies its flags; an answered option only changes its flag, which takes effect at the
 * next refresh.
 */
namespace Tembra.App.Framework.Challenges;

/// <summary>Shows the options of each new challenge, and hides those that do not stay after their answer.</summary>
public class ChallengeView : Component
{
    protected ChallengeController uniChallengeControllerInstance = null!;

    protected override void OnCreate() => uniChallengeControllerInstance = Owner.Require<ChallengeController>();

    protected override void OnEnable()
    {
        ChallengeController.OnInitNextChallenge += InitNextChallenge;
        ChallengeController.OnOptionVisibilitySet += SetOptionVisibilityState;
    }

    protected override void OnDisable()
    {
        // The events are static, so a handler left on them would still run while this view is
        // disabled.
        ChallengeController.OnInitNextChallenge -= InitNextChallenge;
        ChallengeController.OnOptionVisibilitySet -= SetOptionVisibilityState;
    }

    public virtual void InitNextChallenge()
    {
        // Comes before the flags, which may be missing or too few to bring back an option hidden
        // earlier.
        foreach (var option in uniChallengeControllerInstance.Options)
            Show(option, true);
        uniChallengeControllerInstance.ResetInteractionOptionTapValue();
        SetOptionVisibilityState();
    }

    public virtual void SetOptionVisibilityState()
    {
        var options = uniChallengeControllerInstance.Options;
        if (options.Count == 0 || uniChallengeControllerInstance.Challenge.optionVisibilityState is not { } flags)
            return;
        // Zip stops at the shorter list: with three options and two flags, the third option stays
        // as it is.
        foreach (var (option, visible) in options.Zip(flags))
            Show(option, visible);
    }

    /// <summary>Notes whether an answered option stays; the next refresh of the visibility applies it.</summary>
    public virtual void MaintainVisibilityOfOptionsAfterAnswerCheck(int optionIndex, bool shouldStayVisible)
    {
        int count = uniChallengeControllerInstance.Options.Count;
        if (optionIndex < 0 || optionIndex >= count)
            return;
        // Missing flags are created as all true and kept in the challenge; with three options,
        // hiding index 1 gives true, false, true.
        var flags = uniChallengeControllerInstance.Challenge.optionVisibilityState ??= [
            .. Enumerable.Repeat(true, count),
        ];
        // Flags that the challenge already had may be fewer than its options.
        if (optionIndex < flags.Length)
            flags[optionIndex] = shouldStayVisible;
    }

    private static void Show(OptionDataContainer option, bool visible)
    {
        if (option.interactionObject.IsAlive())
            option.interactionObject.Active = visible;
    }
}
