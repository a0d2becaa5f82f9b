/*
 * Sets up trains of five cars that are loaded with numbered blocks in counting order. Build makes
 * one empty train object for each round, and MakeUp fills it with engine, cars, drop zones and
 * jumbled blocks, so that moving the train moves its whole load. The controller receives these
 * pieces in lists ordered by round, and the button calls its OnCheckButtonClick. A solved train
 * leaves after its round, the last one only after the ending.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.RowsBefore;

namespace Tembra.Games.Challenge.Game182;

/// <summary>In the hills, the child loads numbered blocks onto a train in counting order, and it steams away.</summary>
public sealed class Game182Scene() : ChallengeScene(182, Setting.Hills, new OrderNumerals(level: 4, length: Cars))
{
    private const int Cars = 5;
    private const float Rails = -0.9f;
    /// <summary>
    /// Distance between cars. With the first at -2.45 they stand at -2.45, -0.7, 1.05, 2.8 and
    /// 4.55.
    /// </summary>
    private const float Step = 1.75f;
    private const float FirstCar = -2.45f;
    private const float BlockSize = 1.5f;

    /// <summary>
    /// Puffs are scattered in a picture's own units, so the pictures are drawn large and scaled down.
    /// </summary>
    private const float PictureScale = 0.2f;

    /// <summary>
    /// From a car's wheels on the rails to the middle of its load. Drop zones and glow both use it,
    /// so they stay together.
    /// </summary>
    private static readonly Vector2 ToLoad = new(0, 1.35f);

    private static readonly Sprite Track = Drawn.Sprite("track across the hills", s => s.Track(0, 0, 1320));

    /// <summary>It lies behind the cars while they are loaded.</summary>
    private static readonly Sprite Glow = Drawn.Sprite(
        "glow over a train",
        s =>
        {
            // The lights are spread around the middle car: car - 2 runs from -2 to 2, and the
            // product turns steps into pixels. The glow must therefore be placed at the third car.
            for (var car = 0; car < Cars; car++)
                s.Glow((car - 2) * Step * Screen.PixelsPerUnit, 0, 100, Ink.White.Alpha(0.6f));
        }
    );
    private static readonly Line StartOfTrain = new(
        "The first car is right behind the engine.",
        "El primer vagón va justo detrás de la locomotora."
    );
    /// <summary>
    /// The puff grows during the whole half second and begins to fade only after 0.2. Holding the
    /// end keeps it at zero opacity.
    /// </summary>
    private static readonly AnimationClip Clearing = new AnimationClip("clear", 0.5f, ClipEnd.Hold)
        .Scale("", (0, 0.4f), (0.5f, 1.3f))
        .Fade("", (0.2f, 1), (0.5f, 0));

    public override Sprite Icon => Pictures.Train;

    protected override Line Story =>
        new("The number train is empty. Let's fill it!", "El tren de los números está vacío. ¡Vamos a llenarlo!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new(
            "Drag the numbers onto the cars, in order.",
            "Arrastra los números a los vagones, en orden."
        );
        stage.Keyboard = new StageKeyboard(new() { FollowsThings = true });
        stage.Prop(Track, new Vector2(0, Rails), parent: stage.Backdrop, order: -15);
        // The size is divided by ButtonScale, so the picture measures 1.7 once the button has that
        // scale. It starts at scale zero and hidden.
        var button = stage
            .GreenPicture(new Vector2(6.6f, 1.2f), 1.7f / Game_182_ChallengeController.ButtonScale)
            .OnPlate()
            .Touchable()
            .Hidden();
        button.Scale = Vector2.Zero;
        // The trains must exist before the controller is made, because MakeUp hangs its pieces on
        // them.
        var trains = stage.Each(round => new SceneObject("Train", round.Group).Hidden());
        var game = stage.Controller(
            new Game_182_ChallengeController
            {
                incorrectTime = stage.Each(round => round.Correction(Patter.TryAgain + StartOfTrain).Start),
                correctTime = stage.Each(round => round.Correct.Start),
                oppParent = trains,
                oppInfoHolder = stage.Each(round => MakeUp(stage, round, trains[round.Index], button)),
                greeenButton = button.Add(new SwitchedButton()),
                tazalo = stage.Cast.Host.Owner,
                poofAnim = stage
                    .Prop(Specks.Puff, Vector2.Zero, 0.9f / PictureScale, order: 1)
                    .Animated(Clearing)
                    .Hidden(),
                greenBoardLineRenderer = stage
                    .Prop(Glow, new Vector2(FirstCar + 2 * Step, Rails) + ToLoad, order: -9)
                    .Unseen()
                    .Picture(),
                objPickupSound = Sounds.PickUp,
                ObjDropSound = Sounds.Drop,
                objSpawnClip = Sounds.Poof,
                dingSound = Sounds.Ding,
            }
        );
        // Set only now, since the button was needed to create the controller that handles its tap.
        game.greeenButton.Tapped = game.OnCheckButtonClick;
        // The last round is left out, as its train is still on the rails until after the ending.
        stage.LaysOut(
            stage
                .Rounds.SkipLast(1)
                .Select(round =>
                    round
                        .Lesson.Right.Select(number => Holders.Block(Hue.At(round.Index)).With(number.Picture))
                        .ToArray()
                ),
            size: 4.1f,
            step: 4.7f
        );
        foreach (var (round, train) in stage.Rounds.Zip(trains))
        {
            // The numbers could be counted from either end of the train.
            round.Question.Speech.Say(StartOfTrain);
            // With nothing placed yet the child hears the whole question, and after that only what
            // comes next.
            round.StillToDo = next => next == 0 ? round.Lesson.Question : Patter.WhatIsNext;
            round.Solved.After.Signal(() => game.Fade(game.greenBoardLineRenderer, 0), "clear the outline");
            // The wait is as long as the move, so the script does not go on while the train is
            // still leaving.
            var leaving = round == stage.Rounds[^1] ? stage.Ending.After : round.Solved.After;
            leaving.Sound(Sounds.TrainWhistle).Move(train, new Vector2(-15, 0), 2.2).Wait(2.2);
        }
    }

    /// <summary>
    /// Fills one train and returns its blocks, the right place of each and the slots. Blocks are in
    /// jumbled order and slots in car order, and places links the two.
    /// </summary>
    private static ObjInfoHolderGame182 MakeUp(Stage stage, StagedRound round, SceneObject train, SceneObject button)
    {
        stage.Prop(
            Pictures.Train.Sprite.WithPivot(0.5f, 0.03f),
            new Vector2(FirstCar - 1.95f, Rails),
            size: 2.2f,
            train,
            order: -6
        );
        SceneObject[] slots = [.. Enumerable.Range(0, Cars).Select(Car)];
        var numbers = round.Jumbled();
        SceneObject[] blocks = [.. numbers.Select(Block)];
        // If the right order is 3, 4, 5, 6, 7 and the jumbled one 5, 3, 7, 4, 6, the places are 2,
        // 0, 4, 1, 3. Sorting by them hands over the blocks at 1, 3, 0, 4 and 2, which is counting
        // order and matches the slots.
        int[] places = [.. numbers.Select(number => round.Lesson.Right.ToList().IndexOf(number))];
        round.PutsInOrder(
            [.. blocks.Index().OrderBy(block => places[block.Index]).Select(block => block.Item)],
            slots,
            button,
            kept: 0
        );
        // Clears what the round would say by itself, so that only this praise and explanation are
        // heard.
        round.Correct.Speech.Clear().Say(Patter.Praise(round.Number) + round.Lesson.Explanation);
        return new(blocks, places, slots);

        SceneObject Car(int place)
        {
            var wheels = new Vector2(FirstCar + Step * place, Rails);
            stage.Prop(Wagon(Hue.At(place)), wheels, parent: train, order: -7);
            // The zone is 0.2 smaller than a block, which leaves a space between the zones of
            // neighbouring cars.
            return stage.DropZone(wheels + ToLoad, size: BlockSize - 0.2f, parent: train);
        }

        SceneObject Block(Choice number, int place)
        {
            // The five blocks wait in a row below the train, 2 apart and centred: x runs from -4
            // to 4.
            var block = new SceneObject("Block", train) { Position = new Vector2(2 * (place - 2), -2.9f) };
            block.Add(new BoxCollider { Size = new Vector2(BlockSize) });
            block.Add(new SortingGroup { Order = 10 });
            block.Add(new TransformAnimation());
            block.Add(new Game_182_InteractionManager());
            // Drawn at 1.5 / 0.2 = 7.5 and then scaled by 0.2, the picture ends at the block's
            // size of 1.5. The scale belongs to the picture, so the collider on the block is not
            // shrunk with it.
            stage
                .Prop(
                    Holders.Block(Hue.At(round.Index)).With(number.Picture),
                    block.Position,
                    BlockSize / PictureScale,
                    block
                )
                .AsFigure()
                .Scale = new Vector2(PictureScale);
            block.Add(
                new GroundShadow
                {
                    Thing = block,
                    Picture = Holders.Block(Hue.At(round.Index)).Sprite.Fitted(BlockSize, BlockSize),
                }
            );
            // Each block belongs somewhere on the train, so none is offered as wrong. Whether it
            // is in the right car follows from places.
            round.Offer(block, number, isRight: true);
            return block;
        }
    }

    private static Sprite Wagon(Hue hue) =>
        Drawn.Sprite($"{hue} flat car", s => s.FlatWagon(0, 0, 252, deck: 92, new Ink(hue.Color), size: 0.5f));
}
