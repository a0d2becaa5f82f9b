/*
 * Sets up what hint games share around one helper: its tap handling, its reminder times, its
 * guides and the signals from rounds to the controller. A tap on the helper goes through the
 * interaction manager added here, which turns the collider off and has the controller play and
 * fade in the hint. The first two rounds and hints are read by index, so both must exist.
 */
namespace Tembra.Games.Drawing.Painting.Hints;

public static class HintObjectStaging
{
    /// <summary>
    /// Gives a game its helper, its guides and its times, and raises the signals that all such games have.
    /// </summary>
    /// <param name="name">What the host calls the helper.</param>
    public static void WriteHintRounds(
        this Stage stage,
        HintObjectController game,
        Easel easel,
        Reminders reminders,
        SceneObject helper,
        Thing name
    )
    {
        helper.Touchable().Require<Collider>().Enabled = false;
        helper.Add(new Override_Game_639_InteractionManager());
        (game.hintObject, game.hintHighlight) = (helper, stage.Glow(helper));
        (game.opp1HintJumpTime, game.opp2HintJumpTime) = (reminders.Hints[0].Start, reminders.Hints[1].Start);
        (game.inactivityClipTime, game.greenCheckBtnTime) = (reminders.ToDraw.Starts(), reminders.ToPress.Starts());

        game.hintsParent = new SceneObject("Hints", easel.Root);
        easel.Guide(stage.Rounds[0], alpha: 0, game.hintsParent).Owner.ForRound(1);
        var later = easel.Guide(stage.Rounds[1], alpha: 0, game.hintsParent);
        later.Owner.ForRound(2);
        // From the third round on there is no new guide object: each round's picture is made now
        // and put into the second round's guide when that round is prepared.
        foreach (var round in stage.Rounds.Skip(2))
        {
            var guide = easel.GuidePicture(round);
            round.Prepare(() => later.Sprite = guide);
            round.Question.Before.Signal(game.EnableHintObject);
        }

        stage.Rounds[0].Question.After.Signal(game.FadeInHintAndGreenBtn);
        stage.Introduce(helper, name);
        stage.StaysForGallery(helper);
        stage
            .Every(round => round.Correct.After)
            .Signal(() => game.drawingGameManager.ClearCanvasAndBlockInput(), "clear the canvas");
        stage.Ending.Before.Signal(game.FadeOutGreenButtonAndHint);
    }
}
