/*
 * Adds the basket demonstration to a guided drag game. Signals from the timeline call
 * ActivateDeactivateDemoObj step by step, and two counters remember which object and basket come
 * next. DeactivateAllOptionObj empties the view between rounds, and each challenge puts its own
 * sparkle into the base class.
 */
namespace Tembra.Games.Guided.Game191;

/// <summary>The child sorts into baskets, which the demonstration first fills with one thing each.</summary>
public sealed class GP_Game_191_ChallengeController : GuidedDragController
{
    private const double BasketFadeTime = 0.2;

    /// <summary>By challenge.</summary>
    public new required ParticleEmitter[] sparkle;

    /// <summary>The part of a basket that lies in it from the start.</summary>
    public const string Contents = "Contents";

    public required SceneObject[] basket;
    public required SceneObject[] demoObj;
    /// <summary>
    /// The counters only go up, so each demo object and each basket can be used once; a further
    /// signal would run past the end of the array.
    /// </summary>
    private int demoObjSeq;
    private int demoBasketobjSeq;

    public enum DemoStep
    {
        HideNextObject = 1,
        FillNextBasket,
        HideOption,
        ShowPlacedOption,
    }

    public override PlayRules PlayRules { get; } = PlayRules.GuidedDrag with { DemoOption = 0 };

    public void SwitchMouth() => SwitchToSecondMouthResolver();

    /// <summary>
    /// The last two steps act only during the demonstration, when the option is not dropped by the
    /// child. Target 1 is the right-hand basket, because the scene sorts the targets from left to
    /// right.
    /// </summary>
    public void ActivateDeactivateDemoObj(DemoStep id)
    {
        if (id == DemoStep.HideNextObject)
            demoObj[demoObjSeq++].Active = false;
        else if (id == DemoStep.FillNextBasket)
            basket[demoBasketobjSeq++].Part(Contents).Active = true;
        else if (IsDemonstrating && id == DemoStep.HideOption)
            OptionObject(0).Active = false;
        else if (IsDemonstrating)
            Options[0].targetObjData[1].spriteObject!.Active = true;
    }

    public void DeactivateAllOptionObj()
    {
        foreach (var part in basket.SelectMany(one => one.Children))
            Fade(part, 0, BasketFadeTime);
    }

    protected override void OnChallengeStarting(int challenge) => base.sparkle = sparkle[challenge - 1];

    protected override void CarryToTarget(Answer answer) => GlideOntoPicture(answer, FadeSpeed);
}
