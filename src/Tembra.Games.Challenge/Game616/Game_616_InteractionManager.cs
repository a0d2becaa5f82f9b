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
        if (!Game.canClikckObj)
            return;
        Game.canClikckObj = false;
        Game.JumpTo3PhaseTime(jumpTime, audioClip!);
        Game.FadeOption(connectedstar!);
        Owner.Require<Collider>().Enabled = false;
    }

    /// <summary>Not during an answer's feedback, which would then never reach its end.</summary>
    private void Replay()
    {
        if (StaticGameValues.CanClickGameOptions)
            Game.JumpTo3PhaseTime(jumpTime, audioClip!);
    }
}
