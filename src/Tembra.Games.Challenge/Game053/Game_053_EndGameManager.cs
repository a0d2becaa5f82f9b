/*
 * Runs the closing step in which things are put on their targets, by the child or by themselves.
 * Both ways meet in Finish, which sets the thing's flag and plays the next step. One index serves
 * the things, their targets and the flags, so the arrays must agree in order and length.
 */
namespace Tembra.Games.Challenge.Game053;

/// <summary>At the end, every thing is dragged to a place of its own.</summary>
public sealed class Game_053_EndGameManager : SteppedEnding
{
    private const double GlideTime = 0.5;

    public required SceneObject[] endGameObjects;
    public required SceneObject[] endGameTargetObjects;
    public required AudioClip successfulAnsDraggedClip;

    public bool[] successfullyDraggedEndGameObjID = [];

    public void EndGameAnim() => WaitForChild();

    /// <summary>Marks a thing as being in its place, and plays the next step.</summary>
    public void Finish(int index)
    {
        successfullyDraggedEndGameObjID[index] = true;
        PlayNextStep();
    }

    protected override void OnStart() => successfullyDraggedEndGameObjID = new bool[endGameObjects.Length];

    protected override void StepByItself()
    {
        if (!Array.Exists(endGameObjects, thing => thing.IsInHand))
            StartEndGame();
    }

    private static Task MoveObject(SceneObject source, SceneObject target, double duration) =>
        VisualEffetManager.Blend(
            source,
            duration,
            part => source.Position = Vector2.Lerp(source.Position, target.Position, part)
        );

    private void StartEndGame()
    {
        // IndexOf gives -1 once every flag is set, and then nothing happens. With true, false,
        // false it gives 1.
        if (Array.IndexOf(successfullyDraggedEndGameObjID, false) is not (>= 0 and var next))
            return;
        // Finish follows at once, without waiting for the glide, so the flag already bars the
        // thing from being dragged while it moves.
        StartRoutine(() => MoveObject(endGameObjects[next], endGameTargetObjects[next], GlideTime));
        Finish(next);
    }
}
