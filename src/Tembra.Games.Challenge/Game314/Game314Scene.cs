/*
 * Sets up the penguin parade: in each round three penguins walk past with pictures on their signs,
 * and the matching one has to be tapped. Build makes the closing parade first, because the
 * controller is given its leader, then creates the controller, and last has WriteParade fill the
 * rounds, whose penguins need that controller. Penguin makes the walkers for both kinds of parade.
 * The closing one stays inactive until the ending shows it, sets it off through LastOppSequence
 * and halts it after a fixed time.
 */
using Tembra.Games.Challenge.Sets.Penguins;

namespace Tembra.Games.Challenge.Game314;

/// <summary>
/// On the ice, penguins parade round and round with letters on their signs, and the one with the right sound dashes
/// home.
/// </summary>
public sealed class Game314Scene() : ChallengeScene(314, Setting.Ice.Without("igloo"), new LetterSounds(level: 3))
{
    private const int Penguins = 3;
    private const float Apart = 2.3f;
    private const float SignHeight = 0.5f;
    private const float Ground = -2.9f;

    /// <summary>How far to either side a penguin is clear of host and avatar.</summary>
    private const float Clearing = 4.3f;
    private const double QuestionTime = 24;

    /// <summary>How long the last parade walks until all of it is in view.</summary>
    private const double ParadeTime = 3;

    /// <summary>Until the signs can be seen.</summary>
    private const double EntryTime = 1.4;

    public override Sprite Icon => Pictures.Penguin;

    protected override Character Host => Character.Tazlo;

    protected override Line Story => new("Here comes the penguin parade!", "¡Ahí viene el desfile de pingüinos!");

    protected override int RoundCount => Game_314_ChallengeController_Override.Challenges;

    protected override void Build(Stage stage)
    {
        var last = Penguin(stage, Holders.Star.Sprite.Fitted(1.9f, 1.9f), Lapping.Edge, new SceneObject("Last run"));
        (last.Enabled, last.IsCorrect) = (false, true);
        var letters = stage.Rounds.Select(round => round.Lesson.Right[0]).DistinctBy(letter => letter.Value);
        // Each sign takes up to four letters in order, so thirteen different ones make signs of 4,
        // 4, 4 and 1. They stand 2.3, 4.6, 6.9 and 9.2 behind the leader, and as its children they
        // move along with it while their own scripts are off.
        foreach (var (place, four) in letters.OrderBy(letter => letter.Value).Chunk(4).Index())
        {
            var sign = Cards.Blank(Hue.At(place)).With(Square(four)).Fitted(1.8f, 1.8f);
            Penguin(stage, sign, Lapping.Edge + Apart * (place + 1), last.Owner).Enabled = false;
        }
        // The closing parade is only to be watched. This has to come after the followers are made,
        // or their colliders would still take taps.
        foreach (var target in last.Owner.GetAllInChildren<Collider>())
            target.Enabled = false;
        last.Owner.Active = false;
        // controllerManager gets one entry for each round, in order, as the controller looks it up
        // by ChallengeId - 1.
        var game = stage.Controller(
            new Game_314_ChallengeController_Override
            {
                VroomSound = Sounds.Whoosh,
                tazloHost = stage.Rig.Voice,
                alt_tazloHost = stage.Rig.PausedVoice,
                TazloMouthSprite = stage.Cast.Host.Mouth,
                controllerManager = stage.Each(round => new ControllerManager(
                    PenguinArt.Gaits,
                    stage.Clip(round.Lesson.Question)
                )),
                lastOppPenguin = last,
            }
        );
        stage.HowToPlay = Patter.TapIt;
        stage.Effects.shouldWrongAnswerFade = stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.Intro.Before.Signal(game.AssigningMouthSprite);
        stage.WaitForStory(game);
        foreach (var round in stage.Rounds)
            WriteParade(stage, round, game);
        // The leader is shown before it is set off, and the halt is counted from that start.
        stage
            .Ending.Before.Show(last.Owner)
            .Signal(game.LastOppSequence)
            .Signal(() => game.After(ParadeTime, Halt), "march");
        stage.Ending.After.Signal(game.StopLastPenguin);

        void Halt()
        {
            game.StopLastPenguin();
            last.ShowChosen(false);
        }
    }

    private static void WriteParade(Stage stage, StagedRound round, Game_314_ChallengeController_Override game)
    {
        foreach (var (place, choice) in round.Mixed(Penguins).Index())
        {
            // Place 0 of the second round has the hue that place 1 had in the first, so the
            // colours shift from round to round.
            var sign = Cards.Blank(Hue.At(round.Index + place)).With(choice.Picture).Fitted(1.8f, 1.8f);
            var penguin = Penguin(stage, sign, Lapping.Edge + Apart * place, round.Group).Owner.Unseen();
            penguin.Add(new Lapping { Game = game });
            round.Offer(penguin, choice, round.Lesson.Right.Contains(choice));
            // Shadow, bird and pole are objects of their own, so each is told to follow the sign's
            // fading; otherwise they would stay behind.
            Array.ForEach([.. penguin.Children], part => part.Add(new FadesWith { Leader = penguin.Picture() }));
        }

        // The first ones have come in with the story.
        if (round.Number > 1)
            round.Question.Before.Wait(EntryTime);
        stage.ShowsExample(round, round.WalksBy(game, QuestionTime, Clearing), round.Skip);
    }

    /// <summary>Four letters in two rows, all equally large.</summary>
    private static Sprite Square(Choice[] letters) =>
        Composed.Painted(
            $"square of {string.Join(' ', letters.Select(letter => letter.Picture.Name))}",
            200,
            200,
            canvas =>
            {
                // Integer division puts places 0 and 1 in the first row, 2 and 3 in the second.
                // The last term centres the rows: with three or four letters they lie at -50 and
                // 50, with one or two the only row lies at 0.
                foreach (var (place, letter) in letters.Index())
                    canvas.DrawFitted(
                        letter.Picture,
                        Composed.Around(
                            100 * (place % 2) - 50,
                            100 * (place / 2) - 50 * ((letters.Length - 1) / 2),
                            110,
                            110
                        )
                    );
            }
        );

    /// <summary>The option is the sign, and its collider takes in the penguin that carries it.</summary>
    private static Game_314_InteractionManagerOverride Penguin(Stage stage, Sprite sign, float x, SceneObject parent)
    {
        var (top, feet) = (new Vector2(x, SignHeight), new Vector2(x - PenguinArt.Shoulder, Ground));
        var penguin = stage.Prop(sign, top, parent: new SceneObject("Starting place", parent) { Position = top });
        // Measured from the sign, the box runs from -3.4 to 0.9. On the stage that is from the
        // ground at -2.9 up to 1.4, the top of a sign 1.8 high.
        penguin.Add(BoxCollider.Over(new Bounds(new(-0.95f, Ground - SignHeight), new(0.95f, 0.9f))));
        stage.Prop(Props.Shadow(110), feet, parent: penguin, order: -3);
        stage
            .Prop(Pictures.Penguin.Sprite.WithPivot(0.5f, 0.03f), feet, size: 2.1f, penguin, order: -2)
            .Add(new Animator { States = PenguinArt.Gaits[0] });
        stage.Prop(PenguinArt.SpeedLines, feet + new Vector2(0.9f, 0.9f), parent: penguin, order: -2).Hidden();
        stage.Prop(Controls.Tick, top + new Vector2(0.8f), parent: penguin, order: 1).Hidden();
        stage.Prop(PenguinArt.Pole(SignHeight - Ground), top, parent: penguin, order: -1);
        penguin.Add(new Animator { States = new AnimationSet().OnTrigger("Wobble", Motions.Wobble) });
        return penguin
            .AsOption(new Game_314_InteractionManagerOverride())
            .Require<Game_314_InteractionManagerOverride>();
    }
}
