using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Challenge.Sets.Cubes;

/// <summary>
/// The child changes the number of cubes on a table in two phases, and is then asked how many there are. Lists are
/// by challenge.
/// </summary>
public abstract class CubeCountingController : ChallengeController
{
    private const float PileInUse = 0.7f;

    /// <summary>The cube that comes from the pile.</summary>
    public required SceneObject objToDrag;

    /// <summary>The child takes hold of its handle.</summary>
    public required SceneObject cubePile;

    /// <summary>The table.</summary>
    public required SceneObject TargetObj;

    /// <summary>What follows the first phase, and what follows the second.</summary>
    public double[] FirstQuetTime = [],
        SecondQueTime = [];

    /// <summary>What an idle child hears in each phase.</summary>
    public double[] FirstPromptTime = [],
        SecondPromptTime = [];
    public required OppTarInfoHolder[] TargetList;
    public int ObjPlacedCount;

    public abstract bool IsFirstPhaseOver { get; }
    public abstract bool IsSecondPhaseOver { get; }

    protected static readonly PlayRules CubeCountingRules = PlayRules.Marked with
    {
        WrongAnswers = WrongAnswerRule.Standard,
        ThirdWrongAnswer = GiveUpRule.TimedOut,
    };

    public override PlayRules PlayRules => CubeCountingRules;
    protected override bool TimesOut => IsSecondPhaseOver;

    protected OppTarInfoHolder Entry => TargetList[ChallengeId - 1];
    protected Collider PileCollider => cubePile.Part(CubeProps.HandlePart).Require<Collider>();
    protected ObjPulse PilePulse => cubePile.Require<ObjPulse>();
    protected IEnumerable<SceneObject> Cubes => Entry.TargetObject.OfType<SceneObject>();

    /// <summary>Opens a phase to the child.</summary>
    public void TakeInput()
    {
        PauseTimeline();
        WaitForAnswer();
        cubePile.Picture().Alpha = 1;
        OpenPhase();
    }

    public void CubesDeactivation()
    {
        foreach (var cube in Cubes)
            cube.Active = false;
    }

    public SceneObject TakeFromPile()
    {
        (cubePile.Picture().Alpha, PilePulse.pulse) = (PileInUse, false);
        effectManagerInstance.PickUp(objToDrag);
        (objToDrag.Picture().Alpha, objToDrag.Picture().Sprite) = (1, Entry.TargetSprite[ObjPlacedCount]);
        objToDrag.Active = true;
        return objToDrag;
    }

    public abstract void placedObjectOnTable(SceneObject DragObj);

    /// <summary>A cube that has been carried is out of sight and in its own place again.</summary>
    public virtual void StowCube(SceneObject cube)
    {
        (cube.Picture().Alpha, cubePile.Picture().Alpha) = (0, 1);
        effectManagerInstance.PutDown(cube);
    }

    protected override double PromptTime =>
        IsSecondPhaseOver ? base.PromptTime : (IsFirstPhaseOver ? SecondPromptTime : FirstPromptTime)[ChallengeId - 1];

    protected override void OnFeedbackOver(int challenge) => HideMarks(option => option.IsCorrect);

    /// <summary>The first challenge is for getting to know the game, so it counts even when it is skipped.</summary>
    public override void SkipAnimFinished()
    {
        if (ChallengeId == 1)
            uniGameControllerInstance.successfullCompleteChallenges++;
        base.SkipAnimFinished();
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        ObjPlacedCount = 0;
    }

    protected abstract void OpenPhase();

    protected override void PromptIdleChild()
    {
        if (IsSecondPhaseOver)
        {
            base.PromptIdleChild();
            return;
        }

        SetVariablesForPromptTime();
        PlayMessagePrompt();
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        StowCube(option);
        if (reopenInput)
            AcceptOptionInput();
    }

    /// <summary>The cube from the pile becomes the next one on the table.</summary>
    protected void AddCube(SceneObject DragObj, AudioClip sound)
    {
        audioManagerInstance.PlayAudioClip(sound);
        DragObj.Active = false;
        var place = Entry.TargetObject[ObjPlacedCount]!;
        (place.Picture().Sprite, place.Active) = (Entry.TargetSprite[ObjPlacedCount], true);
        ObjPlacedCount++;
        AcceptOptionInput();
        StowCube(DragObj);
    }

    protected void EndPhase(double[] nextSection)
    {
        SetVariablesBeforeAnswerCheck();
        JumpToSpecificTime(nextSection[ChallengeId - 1]);
        PilePulse.pulse = false;
    }
}
