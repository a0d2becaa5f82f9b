using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Hinting;

/// <summary>Cards on backgrounds, whose timeline names the card that is to rock as a hint.</summary>
public abstract class GivenObjectController<TBackground> : BackgroundController<TBackground>
    where TBackground : BackGroundSprite
{
    private SceneObject? infinitewigglingObj;
    private bool isFirstTimeStart;

    public override PlayRules PlayRules => PlayRules.GivenHint;

    protected virtual double InfiniteWiggleSpeed => Wiggler.RockTime;

    /// <summary>Whether a request for a hint, if it is the first such, only readies the game for the next.</summary>
    protected virtual bool PassesOverFirstHint => true;

    protected virtual bool PressesInDemonstration => effectManagerInstance.isMouseOverEffect;

    public void InfiniteWiggleObject(SceneObject option)
    {
        if (PassesOverFirstHint && !isFirstTimeStart)
            isFirstTimeStart = true;
        else if (option != infinitewigglingObj)
        {
            StopInfinteWiggle();
            Wiggles.Rock(infinitewigglingObj = option, InfiniteWiggleSpeed);
        }
    }

    public void StopInfinteWiggle()
    {
        Wiggles.StopAll();
        infinitewigglingObj = null;
    }

    protected override void OnAnswer(Answer answer) => StopInfinteWiggle();

    protected override void OnChallengeStarting(int challenge) => StopInfinteWiggle();

    protected override void Demonstrate(int option)
    {
        if (PressesInDemonstration)
            StartRoutine(() => VisualEffetManager.MouseOverEffect(OptionObject(option)));
        base.Demonstrate(option);
    }
}
