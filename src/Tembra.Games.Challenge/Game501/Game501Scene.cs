/*
 * Writes the rounds and the ending of a game in which solids are matched with numbers on planets.
 * Build makes the controller, hands it the pieces that it moves, and ties its methods to moments
 * of each round; WriteVisit then scripts the ending. The ending pauses twice: once until the box
 * opens, by a tap or by itself, and once until the alien is tapped. Each pause is left by a jump
 * to the start of a later section, so those sections must exist before their start times are
 * handed out.
 */
using Tembra.Games.Sets.Solids;

namespace Tembra.Games.Challenge.Game501;

/// <summary>
/// On the moon, the child taps the planet that tells how many faces a solid has. An alien hides in the last cube.
/// </summary>
public sealed class Game501Scene() : ChallengeScene(501, Setting.Moon, new FacesOfSolids(level: 2))
{
    private static readonly Vector2 Landing = new(0, -3.1f);

    protected override Line Story =>
        new("Strange shapes are landing on the moon!", "¡Están llegando figuras extrañas a la luna!");

    protected override void Build(Stage stage)
    {
        var visitors = new SceneObject("Visitors");
        var alien = stage.Standing(Creatures.LittleAlien, Landing, size: 3.6f, visitors).Touchable().Hidden();
        // The collider stays off until TakeInputForAlien turns it on, and the last turn in
        // WriteVisit reads this same switch to know when the alien may be tapped.
        alien.Require<Collider>().Enabled = false;
        // Created before the controller, which takes its start as endJumpTime. Its steps are
        // filled in later, by WriteVisit.
        var finale = stage.Script.Section("the alien dances");
        var game = stage.Controller(
            new Game_501_ChallangeController
            {
                sparkle = Fx.Sparkle.Create(),
                poof = new(size: 1.6f),
                alien = alien,
                drPlimbo = stage.Cast.Host.Owner.Require<Collider>(),
                buddy = stage.Cast.AvatarFront.Require<Collider>(),
                endJumpTime = finale.Start,
            }
        );
        var solids = stage.Subjects(new() { IsBare = true, Area = new(new(-2, -3.4f), new(2, 0.1f)) });
        foreach (var round in stage.Rounds)
            stage.LightsFaces(round, solids[round.Index][0]);
        stage.Options(
            new()
            {
                OnHue = Holders.Planet,
                Layout = Layout.Arc(1.9f, rise: 0.6f),
                Motion = Motions.Bob,
            }
        );
        stage.PointOutOptions(game.WiggleClouds);
        stage.RevealOptions = game.FadeInNumberSprite;
        // The poof needs 0.2 seconds of lead and 0.1 of fading, so the planet is gone at 0.3,
        // inside the wait of 0.4. Longer times in the controller need a longer wait here.
        stage.Every(round => round.Correct.After).Signal(game.PlayPoofAnim).Sound(Sounds.Poof).Wait(0.4);

        // All that have landed stand to the left and right of the last one.
        var byFaces = stage.Rounds.OrderBy(round => (int)round.Right.Choice.Value).ToList();
        // The rounds with the three lowest numbers of faces go left, around -3.05, and the rest go
        // right, around 3.05. The slice needs at least three rounds.
        foreach (var (some, middle) in new[] { (byFaces[..3], -3.05f), (byFaces[3..], 3.05f) })
        {
            stage.Reunites(
                some.Select(round => round.Lesson.Shown[0]),
                level: -3.2f,
                step: 1.3f,
                size: 1.2f,
                middle: middle
            );
            stage.Exhibits(some.Select(round => round.Answer), new Vector2(middle, 0.9f), step: 1.3f);
            // Inside the loop, so the ending gets two of these waits, 1.2 seconds in all.
            stage.Ending.Before.Wait(0.6);
        }
        WriteVisit(stage, game, visitors, finale);
    }

    /// <summary>The ending: a box lands, an alien comes out of it, and dances once the child has greeted it.</summary>
    private static void WriteVisit(Stage stage, Game_501_ChallangeController game, SceneObject visitors, Section finale)
    {
        var opening = stage.Script.Section("the box opens");
        var box = stage.Prop(Pictures.Gift, new Vector2(0, 7), size: 3, visitors).Touchable();
        var lid = box.Add(new Box_InteractionManager { endGameAnsTime = opening.Start });
        game.alien.OnTap(game.JumptoEndAnim);

        stage
            .Ending.Speech.Say(Patter.WellDone(stage.Scene.Number))
            .Move(box, Landing + Vector2.UnitY * 1.4f, 0.8)
            .Wait(0.8)
            .Sound(Sounds.Thud)
            .Say(new("One more cube has landed!", "¡Aterrizó otro cubo!"));
        // All that a child who hesitates is told again, before the box as before the alien.
        stage.Ending.After.Say(new("Tap it.", "Tócalo."));
        // Runs when the ending's section is over: it pauses the timeline and opens the box to
        // taps, so nothing further plays until OnBoxInteraction jumps to the opening section.
        stage.Ending.End = lid.EnableInteraction;

        opening.Before.Effect(Fx.Poof, box, 2).Sound(Sounds.Poof).Hide(box).Enters(game.alien);
        opening.Speech.Say(new("An alien! Tap it to say hello.", "¡Un extraterrestre! Tócalo para saludarlo."));
        opening.End = game.TakeInputForAlien;

        finale
            .Before.Sound(Sounds.Giggle)
            .Play(game.alien, Motions.Hop)
            .Wait(0.7)
            .Play(game.alien, Motions.Wobble)
            .Wait(0.7);
        finale.Speech.Say(Patter.Farewell(stage.Scene.Number));
        // The director is looked up when the finale ends, not while the stage is being built.
        finale.End = () => stage.Director!.EndGameAnimFinished();
        stage.Farewell = finale;

        // Both turns wait for their condition, since a tap counts only after the timeline has
        // paused for it.
        stage.Key.Ending.Add(new Turn(Move.Tap(box)) { When = () => lid.IsOpen });
        stage.Key.Ending.Add(new Turn(Move.Tap(game.alien)) { When = () => game.alien.Require<Collider>().Enabled });
    }
}
