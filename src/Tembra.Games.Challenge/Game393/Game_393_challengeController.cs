namespace Tembra.Games.Challenge.Game393;

/// <summary>
/// The child puts a recipe's toppings on a pizza and drags it into the right oven. The ending is free play: any
/// toppings, and any oven.
/// </summary>
public sealed class Game_393_challengeController : ChallengeController
{
    private const double SparkleTime = 0.5;
    private const float ReturnSpeed = 15;

    /// <summary>By challenge.</summary>
    public required PizzaData[] pizzaData;

    /// <summary>Its children are the toppings that it can show.</summary>
    public required SceneObject topViewPizza;
    public required SceneObject avatar;
    public required SceneObject sparklePizza;
    public required SceneObject endGamePizzaCrust;

    /// <summary>Each lies in a place that bears its name, has a shadow there, and is lit in the hand.</summary>
    public required SceneObject[] toppings;
    public required SceneObject[] ovenDigits;

    /// <summary>Anywhere on an oven, the pizza goes into its mouth.</summary>
    public required SceneObject[] ovens;
    public required SceneObject[] ovenMouths;
    public required SceneObject[] endGameToppings;

    /// <summary>By oven. Each has the same children as the crust.</summary>
    public required SceneObject[] endGamePizza;
    public required AudioClip pickToppings;
    public required AudioClip changePizza;
    public required double endGamePromptTime;

    /// <summary>By oven: how the ending goes on.</summary>
    public required double[] correctEndGameTime;

    public bool canDragToppings;
    public bool isEndGame;

    private int toppingsCount;

    /// <summary>The topping that was picked up last, and may be lying about.</summary>
    private SceneObject? previousObj;

    /// <summary>The wrong topping that lies on the pizza until its correction is over.</summary>
    private SceneObject? currentWrongAns;

    private PizzaData Recipe => pizzaData[ChallengeId - 1];

    /// <summary>Something from the recipe is on the pizza, but not all.</summary>
    public bool HasSomeToppings => canDragToppings && toppingsCount > 0;

    public void OnIntroFinishJumpToTime(double jumpToDemoTime) => JumpToSpecificTime(jumpToDemoTime);

    public void OnEndGameOffOvenDigits()
    {
        (isEndGame, topViewPizza.Active) = (true, false);
        LayTable();
        Show(endGamePizzaCrust.Children, false);
        Show(ovenDigits, false);
    }

    public void ResetVariablesEndGame()
    {
        (toppingsCount, canDragToppings) = (0, true);
        WaitForAnswer();
    }

    public void PickTopping(SceneObject topping)
    {
        if (previousObj is { } other && other != topping)
            SendToPlace(other);
        previousObj = topping;
        SetLook(topping, isAtRest: false, isHeld: true);
        audioManagerInstance.PlayAudioClip(pickToppings);
    }

    public void DropTopping(SceneObject topping)
    {
        var (pizza, fitting) = isEndGame ? (endGamePizzaCrust, endGameToppings) : (topViewPizza, Recipe.Toppings);
        if (
            !topping.Touches(pizza) || Array.Find(fitting, entry => entry.Name == topping.Parent!.Name) is not { } shown
        )
        {
            MoveToppingsToTable(topping);
            return;
        }

        OnCorrectTopping(topping);
        shown.Active = true;
        if (!isEndGame && ++toppingsCount == Recipe.correctPerspectivePizza.Children.Count)
            OnToppingsDoneChangePizza(ChallengeId - 1);
    }

    /// <summary>The crust has been let go over an oven, given by its index.</summary>
    public void BakeCrust(int oven)
    {
        SetVariablesBeforeAnswerCheck();
        JumpToSpecificTime(correctEndGameTime[oven]);
        CloseToppings();
        TransformAnimation.Fly(
            endGamePizzaCrust,
            ovenMouths[oven].Position,
            withScaling: true,
            _ => OnEndGameOnOvenPizza(endGamePizza[oven])
        );
    }

    public void SendToPlace(SceneObject topping, Action? arrived = null) =>
        TransformAnimation.Fly(
            topping,
            topping.Parent!.Position,
            withScaling: false,
            _ =>
            {
                SetLook(topping, isAtRest: true, isHeld: false);
                arrived?.Invoke();
            }
        );

    protected override double PromptTime => isEndGame ? endGamePromptTime : Times.challangePromptTime;

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        ShowFinishedPizza(Recipe, false);
        OnNewChallengeChangeOvenNumResetToppings();
        (toppingsCount, canDragToppings) = (0, true);
    }

    /// <summary>A round that is given up ends with the finished pizza in its oven.</summary>
    public void ShowBakedPizza()
    {
        topViewPizza.Active = false;
        ShowFinishedPizza(Recipe, false);
        Show(Recipe.correctToppingInOven, true);
        Show(BakedPizzas, true);
    }

    public override void SkipAnimFinished()
    {
        Show(Recipe.correctToppingInOven.Concat(BakedPizzas), false);
        base.SkipAnimFinished();
    }

    protected override void OnFeedbackOver(int challenge) => Show(Recipe.correctToppingInOven, false);

    protected override void OnMistakeExplained(int challenge)
    {
        if (currentWrongAns is { } topping)
            WrongAnswerBehaviour(topping);
    }

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            CelebrationTrigger = "Av_F_Celebration_2",
            GivesUpOnDrops = true,
        };

    /// <summary>An idle child is prompted, but the challenge waits on.</summary>
    protected override void TimeOut() { }

    protected override void FillTarget(Answer answer)
    {
        base.FillTarget(answer);
        Show(Recipe.correctToppingInOven, true);
    }

    protected override Task RefuseDrop(Answer answer)
    {
        answer.Object.Scale = Vector2.One;
        return base.RefuseDrop(answer);
    }

    protected override void FadeCorrectOptions() => Show(BakedPizzas, false);

    /// <summary>What shows in the right oven.</summary>
    private IEnumerable<SceneObject> BakedPizzas =>
        Options.SelectMany(option => option.targetObjData).Select(target => target.spriteObject).OfType<SceneObject>();

    private static void Show(IEnumerable<SceneObject> things, bool isShown)
    {
        foreach (var thing in things)
            thing.Active = isShown;
    }

    private static void SetLook(SceneObject topping, bool isAtRest, bool isHeld)
    {
        (topping.HomeShadow().Active, topping.Highlight().Active) = (isAtRest, isHeld);
        topping.Require<SortingGroup>().SortingLayer = isHeld ? SortingLayer.Foreground : default;
    }

    private static void ShowFinishedPizza(PizzaData recipe, bool isShown)
    {
        var pizza = recipe.correctPerspectivePizza;
        (pizza.Scale, pizza.Require<Collider>().Enabled) = (isShown ? Vector2.One : Vector2.Zero, isShown);
    }

    private void OnNewChallengeChangeOvenNumResetToppings()
    {
        topViewPizza.Active = true;
        Show(topViewPizza.Children, false);
        foreach (var digit in Recipe.ovenNumbers)
        {
            Show(digit.Parent!.Children, false);
            digit.Active = true;
        }
        LayTable();
    }

    private void LayTable()
    {
        foreach (var topping in toppings)
        {
            topping.Active = topping.Require<Collider>().Enabled = true;
            SendToPlace(topping);
        }
        FadeEach(toppings, 1);
    }

    private void OnCorrectTopping(SceneObject topping) =>
        Run(async () =>
        {
            // It must not be taken up and counted again while it fades.
            (topping.Require<Collider>().Enabled, previousObj) = (false, null);
            Fade(topping, 0);
            await WaitForSecondAsync(FadeSpeed);
            (topping.Active, topping.LocalPosition) = (false, Vector2.Zero);
            SetLook(topping, isAtRest: true, isHeld: false);
            audioManagerInstance.PlaySfxAudios(true);
            avatar.Require<Animator>().SetTrigger(CelebrationTrigger);
        });

    /// <summary>
    /// A topping that does not belong is a wrong answer on the pizza, and anywhere else just lies there.
    /// </summary>
    private void MoveToppingsToTable(SceneObject topping) =>
        Run(async () =>
        {
            if (!topping.Touches(topViewPizza))
            {
                SetLook(topping, isAtRest: false, isHeld: false);
                return;
            }

            (canDragToppings, currentWrongAns, wrongSelectedOnce) = (false, topping, true);
            SetVariablesBeforeAnswerCheck();
            audioManagerInstance.PlaySfxAudios(false);
            wrongAnsGivenCount++;
            if (GivesUp)
            {
                timeLineControllerInstance.Pause();
                WrongAnswerBehaviour(topping);
                await OnThirdMistake();
                return;
            }

            PlayFailedOptionPrompt();
            Fade(topping, effectManagerInstance.fadeValue);
        });

    private void WrongAnswerBehaviour(SceneObject topping)
    {
        topping.Require<TransformAnimation>().speed = ReturnSpeed;
        SendToPlace(
            topping,
            () =>
            {
                (canDragToppings, currentWrongAns) = (true, null);
                Fade(topping, 1);
            }
        );
    }

    private void OnToppingsDoneChangePizza(int challengeIndex) =>
        Run(async () =>
        {
            (sparklePizza.Active, canDragToppings) = (true, false);
            audioManagerInstance.PlayAudioClip(changePizza);
            await WaitForSecondAsync(SparkleTime);
            sparklePizza.Active = topViewPizza.Active = false;
            ShowFinishedPizza(pizzaData[challengeIndex], true);
            CloseToppings();

            // The recipe is done, and the prompt now says what to do with the pizza.
            PlayMessagePrompt();
        });

    private void CloseToppings()
    {
        canDragToppings = false;
        Array.ForEach(toppings, topping => SendToPlace(topping));
    }

    private void OnEndGameOnOvenPizza(SceneObject ovenPizza)
    {
        foreach (var (chosen, baked) in endGamePizzaCrust.Children.Zip(ovenPizza.Children))
            baked.Active = chosen.Active;
        (endGamePizzaCrust.Active, ovenPizza.Active) = (false, true);
    }
}

/// <summary>One challenge's recipe.</summary>
/// <param name="Toppings">As shown on the pizza, each named like its place on the table.</param>
/// <param name="ovenNumbers">The digit that each oven shows.</param>
/// <param name="correctPerspectivePizza">The finished pizza, with a child for each topping.</param>
/// <param name="correctToppingInOven">What shows on the pizza in the right oven.</param>
public sealed record PizzaData(
    SceneObject[] Toppings,
    SceneObject[] ovenNumbers,
    SceneObject correctPerspectivePizza,
    SceneObject[] correctToppingInOven
);
