/*
 * Keeps one flag per thing, so that each is sent to the target once, whether by a tap through Send
 * or by StepByItself. Each departure also plays the next step, so the steps follow the order of
 * leaving.
 */
namespace Tembra.Games.Challenge.Game051;

/// <summary>At the end, every thing that is tapped shrinks away into one place.</summary>
public sealed class Game_051_EndGameManager : SteppedEnding
{
    public required SceneObject targetObj;
    public required SceneObject[] endGameObj;

    private bool[] SuccessfullyCompletedEGObjID = [];

    public void EndGameAnimation() => WaitForChild();

    /// <summary>
    /// False before OnStart has sized the array, and for an index outside it.
    /// </summary>
    public bool HasSent(int index) => SuccessfullyCompletedEGObjID.ElementAtOrDefault(index);

    /// <summary>Sends a thing off, unless it has gone already.</summary>
    public void Send(int index)
    {
        if (SuccessfullyCompletedEGObjID[index])
            return;
        SuccessfullyCompletedEGObjID[index] = true;
        MoveObj(endGameObj[index]);
        PlayNextStep();
    }

    protected override void OnStart() => SuccessfullyCompletedEGObjID = new bool[endGameObj.Length];

    protected override void StepByItself() => SetTrigger();

    private void SetTrigger()
    {
        // With true, false, true next is 1; once all have gone IndexOf gives -1 and nothing
        // happens.
        if (Array.IndexOf(SuccessfullyCompletedEGObjID, false) is not (>= 0 and var next))
            return;
        Send(next);
    }

    private void MoveObj(SceneObject obj)
    {
        obj.Require<Animator>().Enabled = false;
        TransformAnimation.Fly(obj, targetObj.Position, withScaling: true, arrived => arrived.Active = false);
    }
}
