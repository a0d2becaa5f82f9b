namespace Tembra.Games.Challenge.Game616;

/// <summary>Whatever can be tapped in the story: an answer, the book, one of its texts or a starred line.</summary>
public sealed class Game_616_InteractionManager : GameOption<Game_616_ChallengeController>
{
    public enum Object
    {
        options,
        book,
        Text,
        boldText,
        StarText,
    }

    public Object obj;

    // For a starred line.
    public double jumpTime;
    public SceneObject? connectedstar;
    public AudioClip? audioClip;

    /// <summary>The last question is about this line.</summary>
    public bool tellsAnswer;

    public override void Tap()
    {
        switch (obj)
        {
            case Object.book:
                Owner.Rotation = 0;
                Game.StopwiggleObject();
                break;
            case Object.Text or Object.boldText:
                Game.PlayTheTimelineAfterclickText(Owner, obj == Object.Text ? 0 : 1);
                break;
            case Object.StarText when Game.choicesClicked < Game_616_ChallengeController.Phases:
                StartPhase();
                break;
            case Object.StarText:
                Replay();
                break;
            default:
                base.Tap();
                break;
        }
    }

    private void StartPhase()
    {
        Owner.Require<Collider>().Enabled = false;
        Game.FadeOption(connectedstar!);
        Game.ReadInTurn(this);
    }

    /// <summary>
    /// Not during an answer's feedback, which would then never reach its end. Who has heard the right line again, and still
    /// points at it, has found the answer there.
    /// </summary>
    private void Replay()
    {
        if (!StaticGameValues.CanClickGameOptions)
            return;
        if (tellsAnswer && Game.HeardAgain == Owner && Game.RightAnswer is { AwaitsTap: true } answer)
        {
            answer.Tap();
            return;
        }
        Game.HeardAgain = Owner;
        Game.JumpTo3PhaseTime(jumpTime, audioClip!);
    }
}
