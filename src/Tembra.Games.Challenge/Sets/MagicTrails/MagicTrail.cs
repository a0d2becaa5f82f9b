/*
 * Sets up a stage for the trail game: it creates the controller, gives the options a halo as their
 * mark and ties the trail's fading to the rounds. The controller later fires the wiggle trigger
 * that is registered here.
 */
using static Tembra.Games.Challenge.Sets.MagicTrails.Game353_ChallengeOverrideScript;

namespace Tembra.Games.Challenge.Sets.MagicTrails;

/// <summary>Stages the games whose trail turns each right answer into a picture.</summary>
public static class MagicTrail
{
    /// <summary>
    /// The controller shows the picture at 1.5 times its size, so it fills up to 2.55 units.
    /// </summary>
    private const float PictureSize = 1.7f;
    private static readonly Sprite Halo = Lights.Halo(102, 0xFFF3B0);

    /// <param name="from">Where the trail sets off.</param>
    /// <param name="pictures">By round.</param>
    public static void Casts(
        this Stage stage,
        Vector2 from,
        Sprite[] pictures,
        WrongAnswerRule wrongAnswers,
        OptionStyle style
    )
    {
        var game = stage.Controller(
            new Game353_ChallengeOverrideScript(wrongAnswers)
            {
                TrailObject = SeekingTrail.Beam(stage, from),
                CorrectAnsSprite = [.. pictures.Select(picture => picture.Fitted(PictureSize, PictureSize))],
                TrailSound = Sounds.Magic,
                PliboMouth = stage.Cast.Host.Mouth,
            }
        );
        // The halo reaches past the option: one of 2 by 1 units gets a halo fitted to 3 by 1.5.
        stage.Options(style with { Mark = size => Halo.Fitted(1.5f * size.X, 1.5f * size.Y) });
        stage.Intro.After.Signal(game.PlimboMouthSpriteChange);
        // The trail fades out ahead of each round's correct part, so the next line has to bring it
        // back before each question.
        stage.Every(round => round.Correct.Before).Fade(game.TrailObject.Owner, 0);
        stage.Every(round => round.Question.Before).Fade(game.TrailObject.Owner, 1);
        foreach (var option in stage.Rounds[0].Options)
            option.Object.Parent!.Require<Animator>().States.OnTrigger(WiggleTrigger, Motions.Wobble);
    }
}
