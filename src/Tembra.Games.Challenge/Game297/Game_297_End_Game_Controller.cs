namespace Tembra.Games.Challenge.Game297;

/// <summary>
/// An ending in which each of four presses snaps a piece into place. A piece that waits too long goes by itself.
/// </summary>
public sealed class Game_297_End_Game_Controller : Component
{
    private const double IdleTime = 6;

    // By object. The parent of each piece has an animator that is off until the piece is placed.
    public required SceneObject[] endGameObj;
    public required SceneObject[] interactiveObj;
    public required double[] interactionTime;

    public required double starSeqTime;
    public required double promptRepeatTime;
    public required AudioClip objSnapClip;
    public bool shouldRepeatPromptafterAns;
    public int TotalObjTOuchCount;

    /// <summary>A pressed object's section is playing.</summary>
    public bool blockInput;

    private double endGameStartTime;
    private bool isSkipped;
    private TimeLineManager timelinemgr = null!;
    private AudioManager audiomgr = null!;

    private bool IsComplete => TotalObjTOuchCount == endGameObj.Length;

    public void UpdateEndGameTime() => endGameStartTime = Clock.Time;

    public void EndGameObjTouched(int index)
    {
        Place(index);
        timelinemgr.PauseAndJumpToTime(interactionTime[index]);
        blockInput = true;
    }

    public void PauseAndCheckForStarSeq()
    {
        blockInput = false;
        timelinemgr.Pause();
        UpdateEndGameTime();
        if (IsComplete)
            timelinemgr.JumpToSpecificTime(starSeqTime);
        else if (shouldRepeatPromptafterAns && isSkipped)
        {
            isSkipped = false;
            timelinemgr.JumpToSpecificTime(promptRepeatTime);
        }
    }

    protected override void OnEnable()
    {
        (timelinemgr, audiomgr) = (World.Find<TimeLineManager>()!, World.Find<AudioManager>()!);
        UpdateEndGameTime();
    }

    protected override void OnUpdate()
    {
        if (IsComplete || Clock.Time - endGameStartTime < IdleTime)
            return;
        Place(Array.FindIndex(endGameObj, piece => !piece.Active));
        isSkipped = true;
        PauseAndCheckForStarSeq();
    }

    private void Place(int index)
    {
        TotalObjTOuchCount++;
        interactiveObj[index].Require<Collider>().Enabled = false;
        endGameObj[index].Active = endGameObj[index].Parent!.Require<Animator>().Enabled = true;
        audiomgr.PlayAudioClip(objSnapClip);
    }
}
