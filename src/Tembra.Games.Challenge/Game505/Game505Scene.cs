/*
 * Builds a game with two threads: questions on cards, and a plant that grows between them. Round 1
 * offers three seeds, all of them right, and the choice decides which of three prepared growths is
 * played. Each growth is five script sections, written in advance by WriteGrowth and reached by
 * jumps from the controller, which gets their start times as a PlantsInfo. The plant is watered
 * after challenge 4 and again before the common ending.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game505;

/// <summary>In the field, the child sows a seed, learns what plants need, and waters it until it blooms.</summary>
public sealed class Game505Scene() : ChallengeScene(505, Setting.Field, new Plants(level: 1))
{
    private const float LineLevel = 3.2f;
    private const float PacketHeight = 2.8f;

    private static readonly Thing[] Flowers = [Pictures.Sunflower, Pictures.Tulip, Pictures.Rose];
    private static readonly Layout Row = Layout.WashingLine(LineLevel);

    private static readonly Line WaterIt = new(
        "Your plant is thirsty. Tap the watering can.",
        "¡Vamos a regar! Toca la regadera."
    );

    private static readonly Holder Packet = Hanging("seed packet", seeds: 5);
    private static readonly Holder Card = Hanging("card on a line", seeds: 0);

    protected override Line Story => new("Today we will grow a flower!", "¡Hoy vamos a sembrar una flor!");

    public override Sprite Icon => Pictures.WateringCan;

    protected override void Build(Stage stage)
    {
        var garden = new Garden(stage);
        // The growths are written while this initializer runs, in the order of Flowers. OfferSeeds
        // uses the same order, so the index of the chosen seed also finds its PlantsInfo.
        var game = stage.Controller(
            new Game_505ChallengeController
            {
                opp1Poof = new(size: 1.6f),
                sfxClip = Sounds.Poof,
                waterCan = garden.Can,
                plantsInfo = [.. Flowers.Select(flower => WriteGrowth(stage, garden, flower))],
            }
        );
        stage.HowToPlay = new("Tap the one that you like.", "Toca la que más te guste.");
        OfferSeeds(stage, stage.Rounds[0], garden);
        // Leaves out round 1, whose options are the packets from OfferSeeds.
        stage.Options(
            new()
            {
                On = Card,
                Layout = Row,
                Motion = Motions.Sway,
                In = round => round.Number > 1,
            }
        );

        // What the child has learned hangs on the line at the end.
        const float Small = 1.9f;
        // The seed round taught nothing to hang up, so it is skipped, and one place fewer than the
        // number of rounds is asked for.
        foreach (var (round, place) in stage.Rounds.Skip(1).Zip(Row.Places(stage.Rounds.Count - 1, 0)))
        {
            // A place is where the card hangs from the line, while the prop is set by its middle.
            // With an anchor of 1, the middle would lie 1.9 * 0.5 = 0.95 below the place.
            var card = stage.Prop(round.Answer, place - Vector2.UnitY * Small * (Row.Anchor - 0.5f), Small).Hidden();
            stage.Ending.Before.Enters(card);
        }

        // One turn serves both waterings, because its condition is true whenever the game waits
        // for the can.
        var watering = new Turn(Move.Tap(garden.Can.Owner)) { When = () => game.CanTouchWater_Can };
        // Challenges count from 1 and the list from 0, so challenge 4 is at index 3.
        stage.Rounds[Game_505ChallengeController.WateringChallenge - 1].Turns.Add(watering);
        stage.Key.Ending.Add(watering);

        // No seed is a wrong one.
        stage.Key.ScoreWithMistakes = 100 / stage.Rounds.Count;
    }

    private static Holder Hanging(string name, int seeds) =>
        new(
            name,
            170,
            244,
            Composed.Around(0, -4, 120, 124),
            s =>
            {
                s.Bold(Box(-80, -107, 160, 214, 10), 0xFFF3D6, 6);
                s.Flat(Box(-78, -105, 156, 30, 8), new Ink(Palette.Green));
                s.Bold(Box(-7, -119, 14, 34, 4), new Ink(Palette.Brown).Light(0.3f), 3);
                // The division is of whole numbers: for 5 seeds it gives 2, and the seeds lie at
                // -48, -24, 0, 24 and 48, even about the middle. With 0 seeds nothing is drawn.
                for (int seed = 0; seed < seeds; seed++)
                    s.Flat(Oval(24 * (seed - seeds / 2), 82, 6, 10).Turned(25), new Ink(Palette.Brown));
            }
        );

    private static void OfferSeeds(Stage stage, StagedRound round, Garden garden)
    {
        foreach (var (flower, place) in Flowers.Zip(Row.Places(Flowers.Length, 0)))
            round.Offer(
                stage
                    .Prop(
                        Packet.With(flower),
                        place - Vector2.UnitY * PacketHeight * (Row.Anchor - 0.5f),
                        PacketHeight,
                        round.Group
                    )
                    .AsOption(),
                Choices.Of(flower),
                isRight: true
            );
        round.Turns.Add(new Turn(Move.Tap(round.Right.Object)));

        var question = new Line("Which seed would you like to plant?", "¿Qué semilla quieres sembrar?");
        // Cleared first, so that the child hears this question instead of the one already written
        // for the round.
        round.Question.Speech.Clear().Say(question);
        round.Prompt.Speech.Clear().Say(question);
        garden.Sow(round.Correct.Before.Wait(0.6));
        round.Correct.Speech.Clear().Say(new("Your seed is in the soil!", "¡Tu semilla ya está en la tierra!"));
    }

    /// <summary>The sections in which one flower sprouts and then blooms.</summary>
    private static PlantsInfo WriteGrowth(Stage stage, Garden garden, Thing flower)
    {
        // A function and not a variable, because the controller is still being made when this
        // method runs. It is called only from the ends of sections, during play.
        Game_505ChallengeController Game() => (Game_505ChallengeController)stage.Game;
        Section Section(string name, Action end)
        {
            var section = stage.Script.Section($"{flower} {name}");
            section.End = end;
            return section;
        }

        var thirsty = Section("is thirsty", () => Game().WaitForResponse());
        var watered = Section("is watered", () => Game().JumpToOpp4EndTime());
        // Challenge 4 was recorded before the jump to the watering, so it is not recorded twice;
        // false also leads past the detour and on to the next challenge.
        var sprouted = Section("has sprouted", () => Game().CallChallengeUpdateDelgate(record: false));
        var thirstyAgain = Section("is thirsty again", () => Game().WaitForResponse());
        // Has no end action of its own: it runs on into the common ending through Then, below.
        var blooms = stage.Script.Section($"{flower} blooms");

        // The can is hidden until now. The second thirst does not show it again and relies on its
        // still being there.
        thirsty.Before.Show(garden.Can.Owner);
        thirsty.Speech.Say(WaterIt);
        // Water returns the steps after the can is back, so the sprout comes up when the pouring
        // is over.
        garden.Sprout(garden.Water(watered.Before));
        sprouted.Speech.Say(new("Look, a little sprout!", "¡Mira, una plantita!"));
        thirstyAgain.Speech.Say(WaterIt);
        garden.Bloom(garden.Water(blooms.Before), flower);
        blooms.Speech.Say(new($"Your {flower.English} is in bloom!", $"¡Tu {flower.Spanish} floreció!"));
        blooms.Then(stage.Ending);
        // The order must match the parameters of PlantsInfo; all are doubles, so a swap would
        // compile.
        return new(thirsty.Start, watered.Start, sprouted.Start, thirstyAgain.Start, blooms.Start);
    }
}
