namespace Tembra.Games.Assessment.Game035;

/// <summary>One step of making the book: what is on the table for it, and how that answers the child.</summary>
public abstract class CraftStep
{
    public EE_Game_035_ChallengeController Game { get; set; } = null!;

    public virtual bool FadesOptionsIn => true;

    /// <summary>Whether a drop on another target only counts toward the three tries, and fails nothing.</summary>
    public virtual bool ForgivesWrongTarget => false;

    public virtual bool FliesToTarget => false;

    /// <summary>Whether each right drop has its feedback section, or only the last.</summary>
    public virtual bool AnswersEveryDrop => true;

    /// <summary>Whether the third miss is recorded as a time-out is, with an empty answer.</summary>
    public virtual bool GivesUpAsTimeOut => false;

    public virtual void Begin() { }

    /// <summary>It is the child's turn, after the question or after a part of the answer.</summary>
    public virtual void Invite() { }

    /// <summary>Readies the table for a prompt, and says which.</summary>
    public virtual double BeginPrompt() => Game.Times.challangePromptTime;

    public virtual void AfterPrompt() { }

    public virtual void PickUp(int option) { }

    public virtual Vector2 Constrain(int option, Vector2 position) => position;

    /// <summary>Runs late in every frame, when what is carried has its place.</summary>
    public virtual void FollowHand() { }

    public virtual void PutBack(int option) { }

    /// <summary>The step's own show for a right answer, before it is counted.</summary>
    public abstract void TakeRight(Answer answer);

    public virtual void PlayFeedback(Answer answer) => Game.JumpToSpecificTime(answer.Data.interactionTimeOnTimeline);

    /// <summary>Clears away what the child has left undone.</summary>
    public abstract void ShowSolution();

    public virtual void End() { }

    protected void FadeInSprite(SceneObject? thing) => Game.Fade(thing, 1);

    protected void FadeOutSprite(SceneObject? thing) => Game.Fade(thing, 0);

    protected static void FadeInMaterial(LineRenderer line, double seconds) => line.FadeTo(1, seconds);

    protected static void FadeOutMaterial(LineRenderer line, double seconds) => line.FadeTo(0, seconds);
}
