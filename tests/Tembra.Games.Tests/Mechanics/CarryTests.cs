/*
 * Checks what happens to things that are dragged: where they may be dropped, when they go home,
 * and which drops count as answers. Each test opens a scene of its own, plays to a round, takes
 * the things from the open turn, the options or the controller, and then drags them. The outcome
 * is read from the positions of the things, the state of the controller and the recorded answers.
 * Gestures made straight after PlayToTurn meet a game that is ready; later ones often need a wait,
 * because the game may still be reacting to the last drop.
 */
using Tembra.Games.Challenge.Game090;
using Tembra.Games.Challenge.Game134;
using Tembra.Games.Challenge.Game139;
using Tembra.Games.Challenge.Game221;
using Tembra.Games.Challenge.Game267;
using Tembra.Games.Challenge.Game372;
using Tembra.Games.Challenge.Game384;
using Tembra.Games.Challenge.Game389;
using Tembra.Games.Challenge.Sets.Constellations;
using Tembra.Games.Guided.Game372;
using Tembra.Games.Guided.Game564;
using Tembra.Games.Guided.Sets.CubeBuilding;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class CarryTests
{
    [Theory]
    [InlineData("EE_Game_002", 1200, 700)]
    [InlineData("EE_Game_023", 1200, 700)]
    [InlineData("EE_Game_1002", 1200, 700)]
    // On the sand, where a letter just reaches up to the board.
    [InlineData("Game_024", 538, 540)]
    public void What_is_let_go_over_nothing_goes_home_unrecorded(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        var thing = tester.PlayToTurn(1).Right.Thing;
        // The local position is remembered before the drag, so the later comparison does not
        // depend on where the parent stands.
        var home = thing.LocalPosition;

        // The goal is given in stage coordinates, so the start has to be turned into a place on
        // the stage as well.
        tester.Host.Drag(TestHost.PlaceOf(thing), new Vector2(x, y));
        tester.Host.Run(1.5);

        Assert.Equal("", tester.AnswersByRound);
        Assert.True(Vector2.Distance(home, thing.LocalPosition) < 0.01f);
        // A drop over nothing must not cost anything later either, so the scene is played to its
        // end for the full mark.
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void All_look_at_what_the_child_carries_and_then_at_her_again()
    {
        using var tester = new Playtester("GP_Game_492");
        var thing = tester.PlayToTurn(1).Right.Thing;
        var faces = World.FindAll<Rig>().ConvertAll(rig => rig[Joint.Face]);

        // The pointer events are sent one by one so that the thing is still held while the faces
        // are checked.
        tester.Host.Loop.Input.PointerDown(TestHost.PlaceOf(thing));
        tester.Host.Loop.Input.PointerMove(new(640, 100));
        tester.Host.Run(1);
        // A negative product means that a face has moved against the side it is on: one at X = 3
        // must shift to the left, one at X = -3 to the right. A face that has not moved gives 0
        // and fails.
        Assert.All(faces, face => Assert.True(face.LocalPosition.X * face.Position.X < 0));

        tester.Host.Loop.Input.PointerUp(new(640, 100));
        tester.Host.Run(2);
        Assert.All(faces, face => Assert.Equal(Vector2.Zero, face.LocalPosition));
    }

    [Fact]
    public void A_rock_rolls_into_the_gap_below_it()
    {
        // The same index picks the rock from the options and its right move from the first round
        // of the answer key.
        const int onTheFloor = 5;
        using var tester = new Playtester("Game_210");
        tester.PlayToTurn(1);
        var rock = tester.Game.OptionObject(onTheFloor);
        // The place is noted before the move, because the rock itself is inactive afterwards.
        var gap = rock.Position;

        tester.Make(World.Find<AnswerKey>()!.Rounds[0][onTheFloor].Right);
        tester.Host.Run(1);

        Assert.False(rock.Active);
        // The positions are compared exactly, so the rock that rolls down has to come to rest
        // precisely where the first one lay.
        Assert.Contains(tester.Options(right: true), other => other.Active && other.Position == gap);
    }

    [Fact]
    public void One_of_two_that_rhyme_may_be_pulled_to_the_other()
    {
        using var tester = new Playtester("Game_195");
        tester.PlayToTurn(1);
        var (pair, other) = (tester.Options(right: true), tester.Options(right: false)[0]);

        // Pulling one of the pair to a thing that does not rhyme is tried first and must leave no
        // answer at all, not even a wrong one.
        tester.Pull(pair[0], other.Position);
        Assert.Equal("", tester.Answers);
        tester.Pull(pair[0], pair[1].Position);
        Assert.StartsWith("1:", tester.Answers);
    }

    [Fact]
    public void A_flower_may_be_put_into_the_gap_of_its_pattern()
    {
        using var tester = new Playtester("Game_592");

        tester.Drag(tester.PlayToTurn(1).Right.Thing, new Vector2(4, 2.5f));

        Assert.StartsWith("1:", tester.Answers);
    }

    [Fact]
    public void The_praise_for_a_drop_is_not_broken_off_while_the_thing_settles()
    {
        using var tester = new Playtester("Game_162");
        tester.PlayToTurn(1);
        List<string> heard = [];
        // Only voice clips are gathered, by name, from the moment the first turn is open until the
        // second one is.
        AudioMixer.Current.Started += (_, clip) => heard.AddRange(clip is VoiceClip ? [clip.Name] : []);

        tester.PlayToTurn(2);

        // A clip that was broken off and started again would be in the list twice: a, b, a is not
        // equal to its distinct a, b.
        Assert.Equal(heard.Distinct(), heard);
    }

    [Fact]
    public void The_two_animals_differ_in_size_and_the_stick_stays_between_its_walls()
    {
        using var tester = new Playtester("Game_221");
        tester.PlayToTurn(1);
        var game = (Game_221_ChallengeController)tester.Game;
        // The pictures are compared by the width of their local bounds, and in this round the
        // widest animal has to be the right one.
        Assert.True(game.Animals.MaxBy(animal => animal.animalObject.Picture().LocalBounds.Width)!.isCorrectAnswer);
        Assert.False(game.Animals.MinBy(animal => animal.animalObject.Picture().LocalBounds.Width)!.isCorrectAnswer);

        Measure(1);
        tester.Drag(game.stick, new Vector2(7.5f, -3));
        // The drag aims at 7.5, but the stick must stop at 3.75.
        Assert.Equal(3.75, game.stick.Position.X, tolerance: 0.01);

        Measure(2);
        // In the second round the stick stands upright, so this time the limit is tried in height:
        // aimed at 4.8, it must stop at 2.9.
        tester.Drag(game.stick, new Vector2(0, 4.8f));
        Assert.Equal(2.9, game.stick.Position.Y, tolerance: 0.01);
        Assert.Equal(90, game.stick.Rotation);

        // The stick comes once an animal is chosen.
        void Measure(int round)
        {
            tester.PlayToTurn(round);
            // The stick must be hidden until an animal is tapped, and the run afterwards gives it
            // time to come before it is dragged.
            Assert.False(game.stick.IsActive);
            tester.Tap(game.Animals[0].animalObject);
            tester.Host.Run(10);
        }
    }

    [Fact]
    public void The_magnet_lifts_only_what_is_right_and_drops_it_when_it_locks_until_the_next_round()
    {
        using var tester = new Playtester("Game_134");
        var magnet = tester.PlayToTurn(1).Right.Thing;
        var manager = magnet.Require<Game134_MagnetManager>();
        var (right, wrong) = (
            tester.Game.OptionObject(tester.OptionsThatAre(true)[0]),
            tester.Game.OptionObject(tester.OptionsThatAre(false)[0])
        );

        // The wrong thing is tried first, while both still lie at height 0, so that a lift of
        // either one would show.
        tester.Drag(magnet, wrong.Position);
        Assert.Equal((0f, 0f), (right.LocalPosition.Y, wrong.LocalPosition.Y));
        tester.Drag(magnet, right.Position);
        Assert.True(right.LocalPosition.Y > 1);

        // With no time left for moving, the magnet locks during the next run and has to let go of
        // what it holds.
        manager.maxDurationForMagnetToMove = 0;
        tester.Host.Run(1);
        Assert.Equal((0f, false), (right.LocalPosition.Y, manager.CanBeDragged));

        // The time is set back before the next round, or the magnet could lock again as soon as
        // that round begins.
        manager.maxDurationForMagnetToMove = 60;
        // The thing is now dragged by itself to its target, which finishes the round although the
        // magnet is locked.
        tester.Drag(right, tester.Game.Options[0].targetObjData[0].targetObject!.Position);
        tester.PlayToTurn(2);
        Assert.True(manager.CanBeDragged);
    }

    [Fact]
    public void Eyes_that_were_taken_off_the_tree_again_are_not_judged()
    {
        using var tester = new Playtester("Game_139");
        var game = (G139_Challenge_Override)tester.Game;
        tester.PlayToTurn(1);
        var (eyes, mouths) = game.correctAnsSeqList[0];
        var home = eyes[1].Position;

        tester.Drag(eyes[1], game.treeFace.Position);
        // The eyes are taken home before a mouth is put on. If they still counted, the mouth would
        // complete a face and an answer would be recorded.
        tester.Drag(eyes[1], home);
        tester.Drag(mouths[0], game.treeFace.Position);
        Assert.Equal("", tester.Answers);

        // Other eyes from the same right set now complete the face, and only this pair is judged.
        tester.Drag(eyes[0], game.treeFace.Position);
        Assert.Equal("1:1", tester.Answers);
    }

    [Fact]
    public void A_cube_taken_from_the_row_is_gone_wherever_it_is_let_go()
    {
        using var tester = new Playtester("Game_372");
        var game = (Game372_ChallengeOverride)tester.Game;
        tester.PlayUntil(() => game.ChallengeId == 2 && game.IsFirstPhaseOver);
        tester.AwaitTurn();

        // The cube is let go only one unit beside the row, so even a drop this close must count as
        // taking it away.
        tester.Drag(game.TargetObjToDrag, game.TargetObj.Position + Vector2.UnitX);

        // Challenge 2 has index 1 in the list, and exactly one cube fewer than its first phase
        // asked for must remain.
        Assert.Equal(game.TargetList[1].FirstDragCount - 1, game.ObjPlacedCount);
    }

    [Fact]
    public void No_flower_can_be_put_into_a_vase_before_one_is_picked()
    {
        using var tester = new Playtester("Game_384");
        tester.PlayToTurn(1);
        var game = (Game_384_ChallengeController)tester.Game;

        // The flower goes to a real target of the first option, so only the missing pick can be
        // the reason that nothing is recorded.
        tester.Drag(game.dummmyFlower, game.Options[0].targetObjData[0].targetObject!.Position);

        Assert.Equal("", tester.Answers);
    }

    [Fact]
    public void The_right_half_of_a_wrong_face_stays_locked_in()
    {
        using var tester = new Playtester("Game_389");
        tester.PlayToTurn(1);
        var game = (Game389_ChallenegeController)tester.Game;
        var (cards, right, face) = (game.rightOptions[0], game.answerInfos[0], game.eyeLocation.Position);

        tester.Drag(right.eyeAnswerObj[0], face);
        // Except leaves the mouths that are not right, so this face has right eyes and a wrong
        // mouth and is judged as a mistake.
        tester.Drag(cards.mouthObjects.Except(right.mouthAnswerObj).First(), face);
        tester.AwaitTurn();
        // These wrong eyes must have no effect. Had they replaced the right ones, the next mouth
        // would make a second wrong face.
        tester.Drag(cards.eyeObjects.Except(right.eyeAnswerObj).First(), face);
        tester.Drag(right.mouthAnswerObj[0], face);

        // The pattern asks for exactly two answers, a wrong one and then a right one, and leaves
        // the digit after each colon open.
        Assert.Matches(@"^0:\d 1:\d$", tester.Answers);
    }

    [Fact]
    public void The_right_number_brings_the_line_to_that_many_socks_and_takes_no_tap_before_it_is_asked_for()
    {
        using var tester = new Playtester("Game_090");
        tester.PlayToTurn(2);
        var game = (Game_090_ChallengeController)tester.Game;
        var right = game.OptionObject(tester.OptionsThatAre(right: true)[0]);

        // Where is evaluated lazily, so each sock is asked whether it can be dragged only when its
        // turn comes, after the earlier ones have moved.
        foreach (var sock in World.FindAll<Game_090_InteractionManager>().Where(thing => thing.CanBeDragged))
            tester.Drag(sock.Owner, game.targetColliderObj.Position);
        // Tap is called on the component itself, without the pointer, and the number must still
        // refuse it because it has not been asked for yet.
        right.Require<InteractionManager>().Tap();
        Assert.True(game.Surplus > 0 && !game.challengeCompleted);

        tester.AwaitTurn();
        tester.Tap(right);
        // The same number, tapped in its turn, removes the socks that are too many and completes
        // the challenge.
        Assert.Equal((0, true), (game.Surplus, game.challengeCompleted));
    }

    [Fact]
    public void A_sock_that_missed_the_line_can_be_picked_up_again_at_once()
    {
        using var tester = new Playtester("Game_090");
        var sock = tester.PlayToTurn(1).Right.Thing;

        tester.Drag(sock, sock.Position + Vector2.UnitY);
        tester.Host.Run(1);

        // After the missed drop only a short run has passed and no new turn is awaited, yet the
        // sock must be free again.
        Assert.True(sock.Require<Game_090_InteractionManager>().CanBeDragged);
    }

    [Fact]
    public void A_star_counts_only_above_the_horizon_and_moves_within_the_sky_uncounted()
    {
        using var tester = new Playtester("Game_211");
        tester.PlayToTurn(2);
        var game = (ConstellationController)tester.Game;
        var (pouch, sky) = (game.OptionObject(0), game.OptionObject(1));
        (int, bool) After(SceneObject from, Vector2 to)
        {
            // Gives the number of stars in the sky and whether the check mark can be pressed, both
            // read right after the drag.
            tester.Drag(from, to);
            return (game.activeStarCountInTheSky, game.checkMark.interactable);
        }

        // The four drags build on each other: below the horizon counts 0, into the sky 1, a move
        // within the sky stays at 1, and back to the pouch gives 0 and turns the check mark off.
        Assert.Equal((0, false), After(pouch, new Vector2(0, -2)));
        Assert.Equal((1, true), After(pouch, sky.Position));
        Assert.Equal((1, true), After(sky, sky.Position + Vector2.UnitX));
        Assert.Equal((0, false), After(sky, pouch.Position));
    }

    [Fact]
    public void Soil_spills_off_a_full_pot_unrecorded_and_a_pot_tapped_before_the_sprouts_is_wrong()
    {
        using var tester = new Playtester("Game_267");
        tester.PlayToTurn(2);
        var game = (Game_267_ChallengeController)tester.Game;
        // The earlier answers are kept so that the check can show that two drags of soil added
        // just one entry.
        var before = tester.Answers;
        tester.Drag(0, game.potTargetList[0].targetObj.Position);
        tester.Drag(0, game.potTargetList[0].targetObj.Position);
        Assert.Equal(($"{before} 1:1", false), (tester.Answers, game.challengeCompleted));

        game.SkipAfter3WrongAns();
        tester.Host.RunUntil(() => game.ChallengeId == 3, within: 30);
        tester.PlayUntil(() => game.ChallengeId == 4 && StaticGameValues.CanClickGameOptions);
        // The same pot is tapped twice. The first tap comes too early and is recorded as 0:2, the
        // second waits for its turn and is recorded as 1:2.
        tester.Tap(game.OptionObject(game.objIdCosmosSeedPlace));
        tester.AwaitTurn();
        tester.Tap(game.OptionObject(game.objIdCosmosSeedPlace));
        Assert.EndsWith("0:2 1:2", tester.Answers);
    }

    [Fact]
    public void A_second_helmet_for_one_friend_is_a_mistake_and_only_a_bike_makes_her_smile()
    {
        using var tester = new Playtester("GP_Game_564");
        var game = (Override_GP_Game_564_ChallengeController)tester.Game;
        var mia = game.FirstCharacter;
        tester.PlayToTurn(round: 3);

        void Give(int option)
        {
            // The thing is let go two units above the position of her object, and the wait below
            // keeps the next gift from coming before the game listens again.
            tester.Pull(game.OptionObject(option), mia.Owner.Position + Vector2.UnitY * 2);
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        }

        Give(0);
        Give(1);
        // The second helmet is recorded as wrong, the count of right answers stays at 1 and the
        // helmet is still there to be used.
        Assert.Equal(
            ("0", 1, true),
            (
                tester.Record.queAnsData[^1].Values[0],
                game.correctAnsGivenForCurrentChallenge,
                game.OptionObject(1).Active
            )
        );
        Assert.Same(mia.NormalSprite, mia.Face.Sprite);

        Give(2);
        Assert.Same(mia.SmileSprite, mia.Face.Sprite);
    }

    [Fact]
    public void Letting_go_beside_the_oven_is_no_answer()
    {
        using var tester = new Playtester("GP_Game_393");
        // One right answer is given first, so the final check for a lone 1 shows that neither
        // pizza added anything.
        tester.Make(tester.PlayToTurn(round: 2).Right);

        foreach (var pizza in (int[])[0, 1])
        {
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
            tester.Pull(tester.Game.OptionObject(pizza), new Vector2(4, 3));
        }

        Assert.Equal("1", tester.Results);
    }

    [Theory, InlineData("GP_Game_371"), InlineData("GP_Game_372")]
    public void A_missed_cube_does_not_count_and_a_waiting_child_is_helped_without_a_record(string scene)
    {
        using var tester = new Playtester(scene);
        var game = (CubeBuildingController)tester.Game;
        var pile = tester.PlayToTurn(round: 3).Right.Thing;
        var before = tester.Results;

        tester.Pull(pile, new Vector2(4, -3));
        tester.Host.Run(2);
        Assert.Equal(0, game.cubeCount);

        // The loop makes no drag itself. It taps one fixed spot and waits, until the game takes no
        // more cubes and expects an answer. The range check stops a game that never gets there at
        // the 21st pass.
        for (var cubes = 1; game.TakesCubes || !tester.Course.AwaitsAnswer; cubes++)
        {
            Assert.InRange(cubes, 1, 20);
            tester.Host.TapAt(Camera.WorldToStage(new Vector2(0, 4.5f)));
            tester.Host.Run(12);
        }

        // The number of cubes shown at the end depends on the scene, 5 or 9, while the results
        // must be the same as before the help.
        Assert.Equal(
            (game is GP_Game_372_ChallangeController ? 5 : 9, before),
            (game.ansCube.Count(cube => cube.Active), tester.Results)
        );
    }

    [Theory]
    [InlineData("GP_Game_069", 2)]
    [InlineData("Game_069", 1)]
    public void A_bird_on_the_end_of_the_roof_is_not_in_the_tree_behind_it(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        // The bird is found by the name of its sprite, and Single fails if the round does not show
        // exactly one.
        var bird = tester.Course.Answers.Single(animal => animal.Picture().Sprite!.Name == Pictures.Bird.Sprite.Name);

        tester.Pull(bird, new Vector2(2.6f, 1.3f));
        tester.Host.Run(0.7);

        Assert.EndsWith("1", tester.Results);
    }
}
