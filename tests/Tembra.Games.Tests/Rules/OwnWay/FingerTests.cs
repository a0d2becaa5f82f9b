using Tembra.Games.Challenge.Game019;
using Tembra.Games.Challenge.Game603;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules.OwnWay;

/// <summary>A finger that draws, slides, strokes or touches twice means what a teacher would take it for.</summary>
public sealed class FingerTests
{
    /// <summary>
    /// She draws from beside the answer onto it, draws to it and back, underlines it, crosses it out, comes to it from
    /// what the question shows, rests on it after another, finds all with one stroke or ring, touches a thing and then its
    /// place, draws back from a wrong one and taps the right one, or goes over all answers to the right one.
    /// </summary>
    /// <param name="way">The ends of each line in stage pixels; a point twice is a touch.</param>
    [Theory]
    [InlineData("Game_086", 1, "1", "544 460 544 617")]
    [InlineData("Game_037", 1, "1", "640 190 368 594, 368 594 640 190")]
    [InlineData("GP_Game_514", 2, "1", "1023 610 640 550")]
    [InlineData("Game_599", 1, "1", "364 420 538 632")]
    [InlineData(
        "GP_Game_314",
        2,
        "1",
        "340 430 480 550, 480 550 860 600, 860 600 860 600, 860 600 860 600, 860 600 860 600, 860 600 1020 470"
    )]
    [InlineData("Game_413", 3, "111", "640 239 966 239")]
    [InlineData("Game_413", 3, "111", "560 150 1048 150, 1048 150 1050 330, 1050 330 560 330, 560 330 560 150")]
    [InlineData("Game_399", 4, "111", "250 705 700 705")]
    [InlineData("GP_Game_187", 2, "1", "550 690 730 690")]
    // The eyes of a face, and then its mouth.
    [InlineData(
        "Game_139",
        4,
        "1",
        "816 216 906 296, 906 296 816 376, 816 376 726 296, 726 296 816 216, "
            + "996 216 1086 296, 1086 296 996 376, 996 376 906 296, 906 296 996 216"
    )]
    // A ring round what is to be carried, and a line through each wrong one.
    [InlineData("Game_190", 1, "1", "850 535 1045 535, 1045 535 1045 705, 1045 705 850 705, 850 705 850 535")]
    // Or a ring that begins on it, which then comes along, or on its neighbour. Only what is in the ring is meant.
    [InlineData("Game_016", 1, "1", "264 232 334 162, 334 162 404 232, 404 232 334 302, 334 302 264 232")]
    [InlineData("Game_016", 1, "1", "464 232 334 342, 334 342 204 232, 204 232 334 122, 334 122 464 232")]
    [InlineData("GP_Game_556", 4, "0", "480 608 640 498, 640 498 800 608, 800 608 640 718, 640 718 480 608")]
    // An animal in line, ringed from its side, and the lamp that tells what to do.
    [InlineData("GP_Game_556", 4, "1", "512 222 577 152, 577 152 642 222, 642 222 577 292, 577 292 512 222")]
    [InlineData("Game_304", 1, "1", "710 160 840 30, 840 30 970 160, 970 160 840 290, 840 290 710 160")]
    // Two plates with equally many: both underlined, both ringed by one line, or one joined to the other.
    [InlineData("GP_Game_152", 5, "1", "300 720 520 720, 760 720 980 720")]
    [InlineData("GP_Game_152", 3, "1", "230 584 640 400, 640 400 1050 584, 1050 584 640 760, 640 760 230 584")]
    [InlineData("GP_Game_152", 3, "1", "408 584 872 584")]
    // The sun in its ice, under the snow on which that stands.
    [InlineData("EE_Game_011", 1, "1", "840 645 1015 645")]
    // The longest car is underlined. The helmet of a driver, and a line over three numbers in the soup, after which the
    // fourth and the button are tapped.
    [InlineData("Game_962", 2, "1", "440 632 815 632")]
    [InlineData("Game_962", 4, "1", "442 285 486 320, 486 320 442 358, 442 358 398 320, 398 320 442 285")]
    [InlineData("Game_937", 3, "1", "510 394 930 394, 868 241 868 241, 1168 352 1168 352")]
    // The first number is carried to the button.
    [InlineData("Game_937", 3, "", "868 241 1168 352")]
    [InlineData("Game_1136", 1, "1", "318 262 418 362, 862 262 962 362")]
    // One animal is tapped, and a short line stays inside the card of the other, even along its edge.
    [InlineData("Game_028", 3, "1", "907 372 907 372, 610 372 670 372, 1168 350 1168 350")]
    [InlineData("Game_028", 3, "1", "907 372 907 372, 545 475 605 475, 1168 350 1168 350")]
    // Each picture is touched, and then the board that it belongs on, or its sign.
    [InlineData(
        "Game_028",
        6,
        "1",
        "300 648 300 648, 420 376 420 376, 436 648 436 648, 860 376 860 376, 572 648 572 648, 860 532 860 532, "
            + "708 648 708 648, 420 376 420 376, 844 648 844 648, 860 376 860 376, 980 648 980 648, 420 376 420 376, "
            + "1168 352 1168 352"
    )]
    // A line joins two words, and a ring begins on one of the things that are in it.
    [InlineData("Game_258", 3, "1", "496 184 784 184")]
    [InlineData("Game_559", 2, "11", "280 500 740 500, 740 500 740 690, 740 690 280 690, 280 690 280 500")]
    [InlineData("Game_112", 1, "1", "803 640 803 640, 360 308 360 308")]
    [InlineData("Game_162", 3, "11", "352 577 560 250, 736 577 640 250, 928 577 760 250")]
    [InlineData("Game_347", 1, "1", "912 654 368 248")]
    [InlineData("Game_499", 5, "1", "486 522 947 526")]
    [InlineData("GP_Game_180", 2, "1", "796 237 796 430, 484 237 484 237")]
    [InlineData("EE_Game_1001", 2, "1", "536 378 744 299, 744 299 952 415, 952 415 328 280")]
    [InlineData("Game_286", 2, "1", "64 64 400 480")]
    [InlineData("Game_556", 1, "1", "495 240 700 440")]
    [InlineData("Game_558", 1, "1", "952 616 308 196")]
    // From the framed umbrella to the book that it is in, and from the crabs to their number.
    [InlineData("Game_624", 1, "1", "640 240 268 432")]
    [InlineData("Game_601", 1, "1", "460 604 859 162")]
    // A number and the crabs that it counts. Raccoons to theirs, and the bears before theirs.
    [InlineData("Game_601", 1, "1", "859 162 859 162, 460 604 460 604")]
    [InlineData("Game_613", 3, "11", "340 220 577 544, 836 168 836 168, 828 544 828 544")]
    // Two numbers in their boxes, and the total between the groups.
    [InlineData("Game_613", 5, "111", "828 544 400 416, 953 544 640 416, 828 652 640 220")]
    // Ice cream from a bubble to the child's mouth, two pineapples to their number, and a number to its group.
    [InlineData("GP_Game_543", 2, "1", "850 210 1168 572")]
    [InlineData("Game_414", 5, "1", "640 200 424 616")]
    [InlineData("Game_414", 5, "1", "640 616 640 616, 850 200 850 200")]
    [InlineData("GP_Game_493", 3, "1", "370 270 550 624")]
    [InlineData("GP_Game_493", 3, "1", "550 624 550 624, 370 270 370 270")]
    // From the number that the queen shows to its bee, and the flower under that.
    [InlineData("Game_960", 1, "1", "810 140 892 316")]
    [InlineData("Game_960", 1, "1", "884 415 884 415")]
    // From a bubble to what starts like it, the lid of the jar, and candy from there into the bag.
    [InlineData("EE_Game_031", 2, "1", "504 224 352 608")]
    [InlineData("EE_Game_1018", 2, "1", "470 148 470 148")]
    [InlineData("EE_Game_1018", 2, "1", "530 408 640 630")]
    // A line that ends on the edge of the other saucer, and a ring that begins on the letter beside it.
    [InlineData("EE_Game_007", 2, "1", "208 413 655 418")]
    [InlineData("EE_Game_010", 1, "1", "393 358 532 200, 532 200 680 358, 680 358 532 515, 532 515 393 358")]
    // The visitor at the camp only walks to a wrong crate.
    [InlineData("EE_Game_038", 2, "", "976 510 400 617")]
    // A boot that is put aside just beside the backpack is not in it.
    [InlineData("EE_Game_023", 1, "1", "379 283 480 500, 640 286 640 604")]
    // Nor is the dog at home that is set down on the grass between two.
    [InlineData("Game_500", 1, "1", "640 623 720 450, 640 623 400 466")]
    // From a word to its frog, or only to that one's leaf, just beside a sign, and to a monster's hand.
    [InlineData("Game_355", 4, "1", "640 250 392 569")]
    [InlineData("Game_355", 4, "1", "322 612 322 612")]
    [InlineData("Game_1010", 1, "1", "740 560 740 560")]
    [InlineData("Game_210", 1, "1", "578 328 440 225")]
    // A seed and its pot. The next seed waits for another.
    [InlineData("Game_267", 3, "1", "536 640 536 640, 488 372 488 372, 744 640 744 640")]
    // A giraffe that is set down on the grass is not in the water.
    [InlineData("GP_Game_093", 2, "", "640 620 760 640")]
    // A word of three parts is clapped.
    [InlineData("GP_Game_031", 4, "1", "640 240 640 240, 650 240 650 240, 640 240 640 240")]
    // On the monkey, and on a guitar that has joined its band.
    [InlineData("GP_Game_589", 3, "1", "665 380 665 380, 675 380 675 380, 800 390 800 390")]
    // Just beside a card on the board, and one on the belt.
    [InlineData("GP_Game_558", 2, "1", "696 280 696 280")]
    [InlineData("Game_234", 1, "1", "350 194 350 194")]
    // Each card for the map as soon as the last has been let go.
    [InlineData("Game_549", 1, "111", "416 616 640 304, 640 616 904 304, 864 616 376 304")]
    // The first gems of a bracelet to where it goes on.
    [InlineData("Game_568", 2, "11", "290 336 880 336, 390 336 980 336")]
    // The side of a glass jar.
    [InlineData("Game_667", 3, "1", "960 300 960 300")]
    // A word to its ball.
    [InlineData("Game_635", 3, "1", "640 260 508 587")]
    // A throw that ends halfway to the farthest hoop, and the foot of another.
    [InlineData("Game_635", 1, "1", "508 587 726 473")]
    [InlineData("Game_635", 5, "1", "376 580 376 580")]
    // The boot in a book to the rabbit that has lost her key.
    [InlineData("Game_616", 2, "1", "565 250 430 250")]
    // Story pictures and their places, touched one after the other or pulled there from the place, and handed in at once.
    [InlineData(
        "Game_1322",
        1,
        "1",
        "640 592 640 592, 872 340 872 340, 640 340 408 592, 408 340 872 592, 1168 352 1168 352"
    )]
    // Numbers and their boxes. She has thought of eight before she takes seven.
    [InlineData(
        "Game_484",
        2,
        "1",
        "826 624 826 624, 702 624 702 624, 376 424 376 424, 330 624 330 624, 640 424 640 424, 578 624 578 624, 904 424 904 424, 1168 352 1168 352"
    )]
    // She counts three crates before she touches the place of the first.
    [InlineData(
        "GP_Game_218",
        1,
        "1",
        "640 584 640 584, 880 584 880 584, 400 584 400 584, 640 584 640 584, 496 308 496 308"
    )]
    // Boxes and their numbers.
    [InlineData(
        "Game_484",
        2,
        "1",
        "376 424 376 424, 702 624 702 624, 640 424 640 424, 330 624 330 624, 904 424 904 424, 578 624 578 624, 1168 352 1168 352"
    )]
    // Six stars, one hand after the other. The last has not landed yet as she reaches for the next.
    [InlineData(
        "Game_211",
        2,
        "1",
        "918 601 640 256, 918 601 640 256, 918 601 640 256, 918 601 640 256, 918 601 640 256, 918 601 640 256, 1168 352 1168 352"
    )]
    // A line from each ladybug to the finger that is to be raised for it.
    [InlineData("Game_345", 3, "1", "386 222 888 524, 512 222 824 520, 449 345 760 520, 1168 352 1168 352")]
    // From what comes first to what comes next, and the other way round.
    [InlineData("GP_Game_035", 3, "11", "484 478 796 478")]
    [InlineData("GP_Game_035", 3, "0", "796 478 484 478")]
    // What comes next is put behind the other.
    [InlineData("GP_Game_035", 2, "1", "484 478 1000 478, 796 478 796 478")]
    // Along the road from just in front of the bus, with touches from place to place, and past the bridge.
    [InlineData("GP_Game_900", 1, "1", "404 452 474 413, 474 413 633 401, 633 401 792 391, 792 391 968 272")]
    [InlineData("GP_Game_900", 1, "1", "474 413 474 413, 633 401 633 401, 792 391 792 391, 968 272 968 272")]
    [InlineData("GP_Game_900", 1, "", "404 452 500 300, 500 300 700 250, 700 250 968 272")]
    // The tray and a leg of an easel.
    [InlineData("GP_Game_516", 2, "1", "376 510 376 510")]
    [InlineData("GP_Game_516", 2, "1", "470 650 470 650")]
    // The fish from its bucket past a caterpillar to the pond, and the second number of a sum before the first.
    [InlineData("GP_Game_520", 2, "1", "848 310 560 500, 560 500 346 632")]
    [InlineData("GP_Game_613", 3, "11", "640 448 640 334, 529 552 392 334")]
    // Over two fingers of a glove, which both go up.
    [InlineData("Game_345", 2, "1", "640 520 770 520, 1168 352 1168 352")]
    // A helmet to each friend, touched before or after him, and a pumpkin to its spot in a large bed.
    [InlineData("GP_Game_564", 3, "11", "440 360 440 360, 320 609 320 609, 472 609 472 609, 840 360 840 360")]
    [InlineData("GP_Game_216", 3, "11", "480 640 315 460, 800 640 800 640, 445 460 445 460")]
    // A card and what belongs to it, one after another, and both spaces of a shape before their tiles.
    [InlineData("Game_513", 1, "111", "298 216 298 216, 797 460 797 460, 1008 588 1008 588, 902 460 902 460")]
    [InlineData("Game_607", 1, "11", "640 198 640 198, 640 290 640 290, 544 584 544 584, 928 584 928 584")]
    // The rest of a sponge is pulled off its piece.
    [InlineData("Game_429", 2, "1", "300 608 190 608")]
    // Seven peaches are enough, also if she then touches one on the tree, and one in the basket.
    [InlineData(
        "GP_Game_124",
        3,
        "1",
        "400 148 426 509, 520 148 533 509, 640 148 640 509, 760 148 747 509, 880 148 854 509, 360 268 426 619, "
            + "500 268 533 619, 920 268 920 268, 426 509 426 509, 1168 352 1168 352"
    )]
    // A line up a number ends on its peg.
    [InlineData("GP_Game_339", 2, "1", "841 288 881 208")]
    // A tick on what can be carried, lines under two such numbers, and one between two cars.
    [InlineData("Game_179", 2, "1", "712 630 734 660, 734 660 797 565")]
    [InlineData("Game_613", 3, "11", "540 590 620 590, 790 590 870 590")]
    [InlineData("Game_962", 1, "1", "440 520 620 520")]
    // From letter to letter and on to the bee is no ring round what lies between.
    [InlineData("Game_282", 3, "1", "301 599 810 527, 810 527 428 183")]
    // A tower that is copied from its top.
    [InlineData(
        "Game_263",
        4,
        "1",
        "736 560 512 196, 872 560 512 288, 1008 672 512 370, 736 672 512 455, 1008 560 512 530, 872 672 512 610, "
            + "1168 352 1168 352"
    )]
    // Touched in the basket, a strawberry stays there, and the next joins it.
    [InlineData(
        "Game_094",
        1,
        "1",
        "282 242 828 548, 388 242 828 548, 494 242 828 548, 282 347 828 548, 388 347 388 347, 708 548 708 548, "
            + "1168 352 1168 352"
    )]
    // All that belongs on the wagon is ringed, underlined or crossed with one line, and the green button pressed at once. A
    // line that goes on below a wrong one loads nothing.
    [InlineData(
        "Game_597",
        3,
        "1",
        "370 555 910 555, 910 555 910 718, 910 718 370 718, 370 718 370 555, 1168 352 1168 352"
    )]
    [InlineData("Game_597", 5, "1", "520 708 890 708, 1168 352 1168 352")]
    [InlineData("Game_597", 5, "1", "572 636 844 636, 1168 352 1168 352")]
    [InlineData("Game_597", 5, "", "520 708 1060 708, 1168 352 1168 352")]
    // Lanterns are joined in their order, past others. The next is tapped, or joined to the last one found. Out of order, one
    // ends the line.
    [InlineData(
        "Game_391",
        3,
        "1111",
        "334 471 334 620, 334 620 946 620, 946 620 946 471, 946 471 742 471, 538 471 538 471"
    )]
    [InlineData("Game_391", 3, "1111", "334 471 946 471, 940 471 538 471")]
    [InlineData("Game_391", 3, "1", "334 471 538 471, 538 471 538 620, 538 620 946 620, 946 620 946 471")]
    // A wrong one is ringed across its neighbours.
    [InlineData("Game_391", 3, "0", "742 341 872 471, 872 471 742 601, 742 601 612 471, 612 471 742 341")]
    // Two notes, and the first once more.
    [InlineData("Game_400", 1, "111", "640 579 368 579, 368 579 640 579")]
    // A tune is begun where it is written, or finished there.
    [InlineData("Game_400", 2, "1", "512 264 512 264, 640 264 640 264, 640 580 640 580")]
    [InlineData("Game_400", 2, "111", "912 580 912 580, 900 580 900 580, 768 264 768 264")]
    [InlineData("Game_430", 2, "1", "528 172 528 172, 640 172 640 172, 360 460 360 460")]
    [InlineData("Game_430", 2, "111", "920 460 920 460, 640 460 640 460, 752 172 752 172")]
    // An underline ends nearer to the next answer, or goes on below that.
    [InlineData("Game_580", 1, "1", "430 512 646 512")]
    [InlineData("Game_580", 1, "", "840 512 430 512")]
    // A ring round the teddy begins on the card above him, and he is safe.
    [InlineData(
        "Game_558",
        1,
        "1",
        "308 258 403 348, 403 348 308 438, 308 438 213 348, 213 348 308 258, 728 616 728 616"
    )]
    // Each bar is struck from the crab in front of it.
    [InlineData(
        "Game_430",
        5,
        "11111",
        "360 680 360 400, 360 680 360 400, 500 680 500 400, 500 680 500 400, 640 680 640 400"
    )]
    // A letter is crossed out, and the last stroke ends just below the picture that is asked about.
    [InlineData("Game_510", 1, "", "580 390 700 540, 580 540 700 360")]
    // So is a pot of paint, before she touches where the answer goes. And a gust at the edge of the sky.
    [InlineData("Game_423", 2, "", "840 560 920 660, 920 560 840 660, 640 231 640 231")]
    [InlineData("GP_Game_532", 3, "1", "1088 145 1088 145")]
    // She points at the hole of a puzzle, and then turns the piece, which has to be turned once more.
    [InlineData("Game_951", 2, "", "358 434 358 434, 872 296 872 296")]
    // A tick ends on the neighbour.
    [InlineData("Game_154", 1, "1", "500 610 540 670, 540 670 690 530")]
    // Of two pictures, the wrong one is struck out.
    [InlineData("GP_Game_558", 2, "", "380 210 510 350")]
    // Four pears are in the basket. She counts some of them, touches one on the shelf, and hands them in.
    [InlineData(
        "GP_Game_247",
        3,
        "1",
        "304 190 584 579, 412 190 584 579, 520 190 584 579, 628 190 584 579, 476 510 476 510, 584 510 584 510, 736 190 736 190, 1168 352 1168 352"
    )]
    // A sum is in its boxes. She reads some numbers, and then what she has laid.
    [InlineData(
        "Game_483",
        2,
        "1",
        "578 624 376 424, 330 624 640 424, 702 624 904 424, 330 624 330 624, 454 624 454 624, 376 424 376 424, 1168 352 1168 352"
    )]
    // An animal, and then the sign over its home.
    [InlineData("Game_093", 3, "1", "456 567 456 567, 860 100 860 100")]
    // Two fruits are joined, or given to the reflection that asks for them. It takes no screwdriver.
    [InlineData("Game_004", 1, "11", "544 624 736 624")]
    [InlineData("Game_004", 1, "11", "544 624 384 300, 736 624 384 300")]
    [InlineData("Game_004", 1, "", "352 624 384 300, 544 624 352 624")]
    // Both wrong letters are crossed out as they march by.
    [InlineData("Game_314", 3, "1", "573 290 500 430, 622 290 548 430")]
    // A line beside the basket ends near the green button, and hands nothing in.
    [InlineData("Game_346", 1, "", "640 521 384 450, 1062 300 1062 500")]
    // Both wrong signs are crossed out, from just beside them.
    [InlineData("Game_374", 2, "1", "290 520 450 620, 450 520 290 620, 830 520 990 620, 990 520 830 620")]
    // The bee is flown to both wrong flowers.
    [InlineData("GP_Game_511", 3, "", "838 250 368 440, 838 250 640 440")]
    // She matches a number of the sum with its cube.
    [InlineData("Game_337", 1, "", "468 178 468 178, 352 518 352 518")]
    // The total lies on both groups, and stars are touched into the sky.
    [InlineData("GP_Game_493", 2, "1", "550 624 508 222")]
    [InlineData(
        "GP_Game_211",
        2,
        "1",
        "640 588 640 588, 400 350 400 350, 640 588 640 588, 500 350 500 350, 640 588 640 588, 600 350 600 350, "
            + "640 588 640 588, 700 350 700 350, 1168 352 1168 352"
    )]
    // The word that the host has given is ringed.
    [InlineData("GP_Game_259", 2, "", "352 461 467 576, 467 576 352 691, 352 691 237 576, 237 576 352 461")]
    // The snail goes up the trunk and along the branch to the right leaf, nearly around another.
    [InlineData("Game_080", 1, "1", "848 640 1220 400, 1220 400 1080 165, 1080 165 328 165, 328 165 328 268")]
    // A wrong thing is crossed out, and hangs over the edge of its place.
    [InlineData("Game_056", 1, "", "330 700 470 530")]
    [InlineData("Game_629", 1, "", "1015 645 840 535")]
    // The pair is in the box, and she crosses out the other socks.
    [InlineData(
        "GP_Game_169",
        4,
        "1",
        "364 208 364 208, 916 208 916 208, 498 158 598 258, 598 158 498 258, 682 158 782 258, 782 158 682 258, "
            + "952 520 952 520"
    )]
    // The parts of an engine in their order, touched quickly, and handed to the doctor.
    [InlineData(
        "GP_Game_111",
        2,
        "111",
        "404 576 404 576, 436 308 436 308, 668 595 668 595, 676 308 676 308, 904 308 904 308"
    )]
    [InlineData("GP_Game_111", 2, "11", "404 576 120 580, 668 595 120 580")]
    // One hand is opened at its palm, and on the other she counts on.
    [InlineData(
        "Game_308",
        5,
        "1",
        "400 680 400 680, 870 680 870 680, 880 680 880 680, 870 680 870 680, 880 680 880 680, 1168 352 1168 352"
    )]
    // The wrong eyes of a face give way to others that are touched with their place.
    [InlineData("Game_389", 2, "1", "312 476 640 265, 312 260 312 260, 640 265 640 265, 968 476 640 374")]
    // A shell too many is taken out again by its tip, which an empty place reaches over.
    [InlineData(
        "Game_341",
        2,
        "1",
        "352 589 760 504, 350 589 760 504, 352 589 760 504, 350 589 760 504, 352 589 760 504, 784 515 352 620, "
            + "1168 352 1168 352"
    )]
    // She has chosen the longer animal, and measures the other with two strokes.
    [InlineData("Game_221", 1, "", "416 424 416 424, 845 445 885 485, 885 445 845 485")]
    // A finished row of numbers is read.
    [InlineData(
        "Game_218",
        1,
        "1",
        "558 616 394 296, 394 616 558 296, 886 616 722 296, 722 616 886 296, 394 296 886 296, 1168 352 1168 352"
    )]
    // What does not belong there is crossed out before she hands in the rest.
    [InlineData("Game_517", 1, "1", "952 584 952 584, 268 524 388 644, 388 524 268 644, 1168 352 1168 352")]
    [InlineData(
        "Game_609",
        1,
        "1",
        "336 566 336 308, 458 566 458 308, 944 566 944 308, 545 520 613 600, 545 600 613 520, 1168 352 1168 352"
    )]
    // The last flag of a pattern is handed to the host.
    [InlineData("GP_Game_081", 2, "11", "484 624 820 228, 796 624 120 580")]
    // All the squares are touched, and then the tray.
    [InlineData(
        "Game_495",
        3,
        "1",
        "704 244 704 244, 832 244 832 244, 960 244 960 244, 400 520 400 520, 1168 352 1168 352"
    )]
    // Cards are let go just below their places, above a boat that carries them all.
    [InlineData("Game_323", 4, "1", "640 608 408 216, 408 608 820 315, 872 608 640 315, 1168 352 1168 352")]
    // A cross ends just above what takes the answer.
    [InlineData("Game_002", 1, "", "560 260 720 500, 720 260 610 545")]
    // One peach too many is let go just beside the basket.
    [InlineData(
        "Game_377",
        3,
        "1",
        "328 324 796 576, 328 324 796 576, 328 324 796 576, 328 324 796 576, 328 324 796 576, 608 603 470 560, 1168 352 1168 352"
    )]
    // A pepper that may go into either basket is ringed from the edge of one.
    [InlineData("Game_264", 1, "", "910 537 985 612, 985 612 910 687, 910 687 835 612, 835 612 910 537")]
    // All that is to be packed is underlined.
    [InlineData(
        "Game_403",
        5,
        "11111",
        "432 690 522 690, 595 690 685 690, 758 690 848 690, 921 690 1011 690, 1168 352 1168 352"
    )]
    // Cap and camera are crossed out, and only later is the camera asked for.
    [InlineData("GP_Game_232", 1, "1", "300 160 440 310, 440 160 300 310, 840 160 980 310, 980 160 840 310")]
    // The door is shut, opened and shut again.
    [InlineData(
        "Game_111",
        5,
        "111",
        "505 592 880 384, 796 212 960 212, 960 212 796 212, 796 212 960 212, 1000 384 1000 384"
    )]
    // The uppermost rock is put back lower on its tower.
    [InlineData(
        "GP_Game_167",
        3,
        "1",
        "944 520 688 600, 944 520 688 600, 944 520 688 600, 944 520 688 600, 688 420 688 500, 1168 352 1168 352"
    )]
    // What floats is at the top, and the hammer at the bottom.
    [InlineData("Game_394", 4, "1", "554 546 500 211, 382 546 420 350")]
    // One number is found, all letters are crossed out, and then come the other numbers.
    [InlineData(
        "Game_937",
        1,
        "1",
        "412 382 412 382, 370 190 455 275, 670 190 760 280, 820 190 910 280, 520 340 610 430, 564 232 564 232, "
            + "716 387 716 387, 868 387 868 387, 1168 390 1168 390"
    )]
    // A stick is let go at the lower end of its line, where another begins.
    [InlineData("GP_Game_496", 3, "1", "726 619 770 475")]
    // Five oranges set out for their basket one after the other, and she hands them in meanwhile.
    [InlineData(
        "GP_Game_377",
        3,
        "1",
        "754 528 754 528, 856 528 856 528, 958 528 958 528, 754 632 754 632, 856 632 856 632, 432 544 432 544, "
            + "856 328 856 328"
    )]
    // A peach is let go where the basket ends and the green button begins, before the others follow.
    [InlineData("Game_124", 1, "", "282 242 1110 400")]
    // She counts what is in the basket, and goes on to the green button.
    [InlineData(
        "Game_124",
        1,
        "1",
        "282 242 780 548, 388 242 780 548, 494 242 780 548, 282 347 780 548, 682 426 974 426, 974 426 1168 352"
    )]
    // A wrong chest is thrown out beyond the sum that she is to complete.
    [InlineData("Game_610", 2, "", "664 428 664 5")]
    // A pattern is begun in the second place, and ends beyond the last one.
    [InlineData(
        "Game_138",
        1,
        "1",
        "330 544 578 352, 454 544 702 352, 702 544 826 352, 578 544 940 352, 1168 352 1168 352"
    )]
    // A crate goes to the frame that is touched with it, above the deck.
    [InlineData("GP_Game_218", 2, "1", "640 584 640 584, 720 196 720 196")]
    // A wrong thing is thrown into the trash can that the last round has left there.
    [InlineData("GP_Game_596", 2, "", "384 178 320 655")]
    // The letters are in order, and she reads them.
    [InlineData(
        "Game_622",
        5,
        "1",
        "562 529 406 240, 874 529 562 240, 406 529 718 240, 718 529 874 240, 640 700 640 700, 640 700 640 700, "
            + "406 240 874 240, 1168 352 1168 352"
    )]
    // A seed packet is carried over one pot to the other, and the second seed goes into the first pot.
    [InlineData("Game_267", 3, "11", "536 640 536 400, 536 400 792 372, 744 640 488 372")]
    // The end of the bridge touches the right island, while the hand that holds it is still nearer to another.
    [InlineData("Game_383", 2, "1", "464 600 835 560, 1168 352 1168 352")]
    // A duck that is not the biggest is crossed out before the house.
    [InlineData("GP_Game_157", 3, "", "590 575 670 660, 590 660 670 575")]
    // She goes along the balloons to the one that she means, and on to the monster.
    [InlineData("Game_566", 1, "", "296 340 984 340, 984 340 860 560")]
    // A wrong thing is put on the ground below the belt, and a flag beside a shell.
    [InlineData("Game_234", 1, "", "561 276 690 500")]
    [InlineData("Game_375", 1, "", "556 595 265 670")]
    // Nine is crossed out above the car that waits for ten.
    [InlineData("GP_Game_182", 5, "", "618 130 758 270, 758 130 618 270")]
    // The monsters that show wrong words are sent down to the crowd.
    [InlineData("Game_269", 3, "1", "376 430 420 650, 904 430 870 665")]
    // She goes from a rabbit to what touches it, past another answer, and back.
    [InlineData("Game_538", 2, "1", "640 430 368 247, 368 247 640 430")]
    // She strokes the animal that has fur, and does not carry it away.
    [InlineData("Game_114", 5, "1", "730 600 760 660, 760 660 730 600, 730 600 760 660")]
    // The fish of a pattern is laid on the next fish, and an apple on the gap.
    [InlineData("GP_Game_074", 2, "", "400 617 882 210")]
    [InlineData("GP_Game_074", 2, "1", "400 617 882 210, 880 617 966 212")]
    // A letter is put aside, left of the board.
    [InlineData("Game_098", 1, "", "334 631 250 250")]
    // Two cars that are not blue are pushed off the road.
    [InlineData("Game_962", 1, "", "570 370 570 720, 628 580 628 720")]
    // All four instruments are, and a pillow lies within the line.
    [InlineData(
        "Game_417",
        1,
        "1111",
        "328 193 328 393, 328 393 952 593, 952 593 1060 393, 1060 393 952 193, 952 193 328 193"
    )]
    // Both instruments are joined by a line that ends where it began.
    [InlineData("Game_201", 5, "11", "480 284 480 468, 480 468 480 284")]
    // A wrong tray is put on the sand between the legs of the bench.
    [InlineData("GP_Game_379", 3, "", "392 464 392 680")]
    // A bubble is given to a crab that shows another one.
    [InlineData("Game_382", 1, "1", "532 293 748 600")]
    // Each friend is touched, and then the helmet and the bike.
    [InlineData(
        "GP_Game_564",
        3,
        "1111",
        "440 400 440 400, 310 620 310 620, 690 620 690 620, 690 790 690 790, 690 790 690 790, 690 790 690 790, "
            + "690 790 690 790, 690 790 690 790, 840 400 840 400, 480 620 480 620, 920 620 920 620"
    )]
    // A balloon has risen on, and its string is under her finger.
    [InlineData("Game_961", 1, "1", "864 610 864 610")]
    // The capital and its small letter are joined past another one, there and back, from the bee on, or beyond the second.
    [InlineData("Game_282", 1, "11", "301 570 640 480, 640 480 301 570")]
    [InlineData("Game_282", 1, "11", "430 190 301 570, 301 570 640 480")]
    [InlineData("Game_282", 1, "11", "301 570 640 480, 640 480 720 450")]
    // A wrong cookie is laid on the shape that is asked for.
    [InlineData("GP_Game_495", 3, "0", "384 512 480 210")]
    // Both wrong pictures are carried to the place that is asked for.
    [InlineData("Game_385", 1, "", "360 600 530 320, 920 590 550 340")]
    // She goes to the right animal, and back to the wrong one.
    [InlineData("GP_Game_329", 4, "", "848 484 432 484, 432 484 848 484")]
    // She traces two wrong letters.
    [InlineData(
        "GP_Game_529",
        4,
        "",
        "345 610 345 645, 345 645 385 645, 385 645 390 610, 390 610 390 655, 660 615 630 625, 630 625 625 645, "
            + "625 645 650 655, 650 655 665 625, 665 625 668 655"
    )]
    // She lays each season below its picture. She reads all seasons and looks at all pictures.
    [InlineData(
        "Game_576",
        4,
        "1111",
        "742 620 346 455, 640 700 640 700, 334 620 542 455, 640 700 640 700, 946 620 738 455, 640 700 640 700, "
            + "538 620 933 455"
    )]
    [InlineData(
        "Game_576",
        3,
        "",
        "334 620 334 620, 538 620 538 620, 742 620 742 620, 946 620 946 620, 346 264 346 264, 542 264 542 264, "
            + "738 264 738 264, 933 264 933 264"
    )]
    // She counts on from a number on the bridge to the one that is missing there.
    [InlineData("Game_179", 5, "1", "472 420 334 630")]
    // The picture of a happy child is carried to a scared face.
    [InlineData("Game_508", 4, "", "645 630 864 330")]
    // A ring goes around the right thing and a wrong one.
    [InlineData("Game_552", 1, "", "196 205 196 60, 196 60 676 60, 676 60 676 350, 676 350 196 350, 196 350 196 205")]
    // Of two that start differently, those are joined that start the same.
    [InlineData("Game_432", 5, "", "334 278 946 278")]
    // The eyes are on the tree's face already where she touches that for its mouth.
    [InlineData(
        "Game_139",
        1,
        "1",
        "816 488 816 488, 500 555 500 555, 640 760 640 760, 996 296 996 296, 500 555 500 555"
    )]
    // She reads all cards, and all letters on balloons.
    [InlineData("GP_Game_611", 2, "", "404 308 764 308, 764 308 404 616, 404 616 764 616")]
    [InlineData(
        "Game_952",
        1,
        "",
        "447 190 580 330, 580 330 700 190, 700 190 832 320, 832 320 960 170, 960 170 1095 320"
    )]
    // What comes later is crossed out.
    [InlineData("GP_Game_035", 2, "", "394 388 574 568")]
    // She draws a line from star to star over the planet with the number between them.
    [InlineData("GP_Game_620", 2, "1", "450 150 368 330, 368 330 450 235, 450 235 700 190, 700 190 830 150")]
    // She puts two wrong animals where the right one would ride.
    [InlineData("GP_Game_078", 3, "", "640 620 740 370, 912 620 740 370")]
    // The fish is put aside on the grass, which the cow eats.
    [InlineData("GP_Game_480", 2, "", "368 620 400 740")]
    // She takes the cookie from the pattern itself, or a star that does not come next.
    [InlineData("Game_074", 3, "1", "467 200 1020 205")]
    [InlineData("Game_074", 3, "", "371 200 1020 205")]
    // The wrong badges are put aside, where friends stand.
    [InlineData("Game_571", 1, "", "542 244 520 560, 738 244 725 585, 934 244 900 560")]
    // What does not rhyme is crossed out, and the other two are left.
    [InlineData("Game_195", 1, "11", "300 560 370 640, 710 560 775 640")]
    public void A_finger_may_mean_the_answer_in_many_ways(string scene, int round, string results, string way)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var (before, input) = (tester.Results, tester.Host.Loop.Input);
        Vector2? last = null;
        foreach (var line in way.Split(", "))
        {
            float[] ends = [.. line.Split(' ').Select(float.Parse)];
            var (from, to) = (new Vector2(ends[0], ends[1]), new Vector2(ends[2], ends[3]));
            if (last != from)
            {
                LetGo();
                input.PointerDown(from);
                tester.Host.Step(2);
            }
            for (var part = 0f; part < 1; part += 0.1f)
            {
                input.PointerMove(Vector2.Lerp(from, to, part + 0.1f));
                tester.Host.Step();
            }
            last = to;
        }
        LetGo();
        tester.Host.Run(4);
        Assert.Equal(before + results, tester.Results);

        void LetGo()
        {
            if (last is { } end)
                input.PointerUp(end);
            tester.Host.Run(0.3);
        }
    }

    /// <summary>Both things that do not make the shadow are laid on it.</summary>
    [Fact]
    public void What_is_carried_to_its_place_has_not_been_put_aside()
    {
        using var tester = new Playtester("GP_Game_587");
        tester.PlayToTurn(2);
        foreach (var thing in tester.Options(right: false))
        {
            tester.Host.Drag(Camera.WorldToStage(thing.Position), new(720, 240));
            tester.Host.Run(9);
        }
        Assert.Equal("00", tester.Results);
    }

    [Fact]
    public void What_was_called_wrong_need_not_be_crossed_out()
    {
        using var tester = new Playtester("GP_Game_582");
        tester.PlayToTurn(2);
        var wrong = tester.Options(right: false);
        tester.Touch(wrong[0]);
        tester.Host.RunUntil(() => tester.Results == "0");
        tester.AwaitTurn();
        foreach (var answer in wrong[1..])
        {
            var middle = Camera.WorldToStage(answer.Position);
            tester.Host.Drag(middle - new Vector2(50, 50), middle + new Vector2(50, 50));
            tester.Host.Run(0.5);
        }
        tester.Host.RunUntil(() => tester.Results == "01", within: 3);
    }

    /// <summary>Faster than they fly, and the same chick several times, before she pulls the lever.</summary>
    [Theory]
    [InlineData("Game_583", 8, "11111111")]
    [InlineData("Game_186", 13, "1")]
    [InlineData("Game_034", 6, "1")]
    public void What_she_touches_quickly_with_its_place_all_arrives(string scene, int moves, string results)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        foreach (var move in World.Find<AnswerKey>()!.Rounds[0].Take(moves).Select(turn => turn.Right).ToList())
        {
            if (move.Way is null)
                tester.Host.Run(12);
            foreach (var point in (Vector2[])[move.Grip, .. move.Way?.Invoke() ?? []])
            {
                tester.Host.TapAt(Camera.WorldToStage(point));
                tester.Host.Run(0.4);
            }
        }
        tester.Host.RunUntil(() => tester.Results == results, within: 10);
    }

    /// <summary>Who puts aside one after the other has chosen none of them, and is asked again.</summary>
    [Theory, InlineData(1, 3), InlineData(2, 12)]
    public void Who_puts_wrong_answers_of_a_check_up_aside_has_time_to_choose(int aside, double time)
    {
        using var tester = new Playtester("EE_Game_006");
        var turn = tester.PlayToTurn(1);
        foreach (var wrong in tester.Options(right: false)[..aside])
            tester.Host.Drag(Camera.WorldToStage(wrong.Position), new Vector2(640, 250));
        tester.Host.Run(time);
        tester.AwaitTurn();
        tester.Touch(turn.Right.Thing);
        tester.Host.RunUntil(() => tester.Results != "", within: 10);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>
    /// From on the table to under it, in the picture that shows it on the table; the short hand from five to two; and the
    /// twenty behind the nineteen, though the seventeen is missing.
    /// </summary>
    [Theory]
    [InlineData("Game_126", 2, 352, 520, 352, 635)]
    [InlineData("Game_544", 1, 352, 550, 382, 512)]
    [InlineData("GP_Game_336", 3, 528, 556, 860, 245)]
    public void Who_moves_what_is_wrong_to_where_it_belongs_has_not_chosen_it(
        string scene,
        int round,
        float x,
        float y,
        float toX,
        float toY
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        tester.Host.Stroke([new(x, y), new(toX, toY)]);
        tester.Host.Run(4);
        Assert.Equal(before, tester.Results);
    }

    /// <summary>A line of the story is ringed, and the finger slides up to the egg that is to fall.</summary>
    [Theory]
    [InlineData("Game_616", 5, 780, 410, 940, 345, 780, 285, 620, 345, 780, 410)]
    [InlineData("Game_518", 1, 400, 350, 392, 240)]
    public void What_is_to_be_touched_before_the_question_may_be_ringed_or_reached_from_beside_it(
        string scene,
        int round,
        params int[] way
    )
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(round);
        tester.Host.Drag([.. way.Chunk(2).Select(point => new Vector2(point[0], point[1]))]);
        tester.Host.Run(0.5);
        Assert.False(turn.When!());
    }

    /// <param name="reach">In units from the middle of the right one. A wide ring is drawn around others, too.</param>
    [Theory]
    [InlineData("Game_930", 1.6f, "1")]
    [InlineData("Game_161", 1.4f, "1")]
    [InlineData("Game_930", 5, "")]
    [InlineData("Game_961", 1.2f, "1")]
    // Around a word that is to be carried.
    [InlineData("Game_396", 1.7f, "1")]
    public void A_ring_may_be_drawn_around_the_answer(string scene, float reach, string results)
    {
        using var tester = new Playtester(scene);
        var answer = tester.PlayToTurn(1).Right.Thing.Require<HitArea>().Bounds.Center;
        tester.Host.Stroke([
            .. Enumerable
                .Range(0, 35)
                .Select(part => answer + (reach * new Vector2(MathF.Cos(part / 6f), MathF.Sin(part / 6f))))
                .Select(point => Camera.WorldToStage(point)),
        ]);
        tester.Host.Run(3);
        Assert.Equal(results, tester.Results);
    }

    [Fact]
    public void Who_rings_one_wrong_answer_after_the_other_has_not_crossed_them_out()
    {
        using var tester = new Playtester("Game_005");
        tester.PlayToTurn(1);
        foreach (var answer in tester.Options(right: false))
        {
            var middle = Camera.WorldToStage(answer.Require<HitArea>().Bounds.Center);
            tester.Host.Stroke([
                .. Enumerable
                    .Range(0, 13)
                    .Select(part => middle + 90 * new Vector2(MathF.Cos(part / 2f), MathF.Sin(part / 2f))),
            ]);
            tester.Host.Run(1);
        }
        tester.Host.Run(6);
        Assert.Equal("0", tester.Results);
    }

    /// <summary>Another one is there by the time the ring has come round.</summary>
    [Fact]
    public void A_ring_may_be_drawn_around_a_letter_that_marches_on()
    {
        using var tester = new Playtester("Game_314");
        tester.PlayToTurn(1);
        Vector2[] ring =
        [
            new(530, 250),
            new(580, 305),
            new(560, 435),
            new(465, 535),
            new(335, 535),
            new(235, 435),
            new(220, 305),
            new(270, 250),
        ];
        tester.Host.Stroke([
            .. from side in ring.Zip(ring.Skip(1))
            from step in Enumerable.Range(0, 7)
            select Vector2.Lerp(side.First, side.Second, step / 7f),
        ]);
        tester.Host.Run(4);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void Who_chases_a_ball_that_flies_behind_the_answers_has_not_chosen_one()
    {
        using var tester = new Playtester("Game_019");
        var wrong = tester.PlayToTurn(4).Wrong!.Thing;
        var (before, ball) = (tester.Results, World.Find<FreeFlowBalls_EndGame_019>()!.Owner);
        tester.Host.TapAt(Camera.WorldToStage(ball.Position));
        tester.Host.Run(0.3);
        tester.Host.TapAt(Camera.WorldToStage(ball.Position with { Y = wrong.Position.Y }));
        tester.Host.Run(4);
        Assert.Equal(before, tester.Results);

        tester.Tap(wrong);
        tester.Host.Run(4);
        Assert.Equal(before + "0", tester.Results);
    }

    [Fact]
    public void Who_carries_both_crates_to_the_scales_has_yet_to_choose_one()
    {
        var scales = new Vector2(0, 2.4f);
        using var tester = new Playtester("EE_Game_1008");
        tester.PlayToTurn(2);
        var (before, heavy) = (tester.Results, tester.Options(right: true).Single());
        tester.Pull(heavy, scales);
        // She looks what they do.
        tester.Host.Run(3);
        tester.Pull(tester.Options(right: false).Single(), scales);
        tester.Host.Run(8);
        Assert.Equal(before, tester.Results);

        tester.Pull(heavy, scales);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 6);
    }

    /// <summary>The wrong one is chosen already.</summary>
    [Theory]
    [InlineData("stroke", 390, 420, 530, 430)]
    [InlineData("ring", 416, 240, 600, 300, 610, 540, 416, 600, 230, 540, 230, 300, 416, 240)]
    [InlineData("slide", 864, 465, 640, 440, 416, 424)]
    public void A_line_that_means_an_animal_chooses_it(string line, params int[] way)
    {
        using var tester = new Playtester("Game_221");
        tester.PlayToTurn(1);
        tester.Tap(tester.OpenTurn!.Wrong!.Thing);
        tester.AwaitTurn();
        tester.Host.Drag([.. way.Chunk(2).Select(point => new Vector2(point[0], point[1]))]);
        tester.Tap(tester.Game.OptionObject(0));
        Assert.True(tester.Results == "1", line);
    }

    [Fact]
    public void A_finger_may_pass_over_the_other_pot_to_the_flower_that_she_has_sown()
    {
        using var tester = new Playtester("Game_267");
        tester.PlayToTurn(4);
        var before = tester.Results;
        foreach (var right in (bool[])[false, true])
        {
            tester.Touch(tester.Options(right)[0]);
            tester.Host.Run(0.5);
        }
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 4);
    }

    /// <summary>One of them is enough, so the second would be wrong.</summary>
    [Theory]
    [InlineData("Game_432", 0, 3, 1)]
    [InlineData("Game_434", 0, 5, 3)]
    public void Who_points_at_both_of_a_pair_has_picked_the_first(string scene, params int[] touches)
    {
        using var tester = Playing.At(scene, round: 5, out ChallengeController game);
        var before = tester.Results;
        foreach (var option in touches)
        {
            tester.Touch(game.OptionObject(option));
            tester.Host.Run(0.5);
        }
        tester.Host.Run(2);
        Assert.Equal(before + "11", tester.Results);
    }

    [Theory, InlineData("Game_952"), InlineData("Game_960"), InlineData("Game_961"), InlineData("Game_962")]
    public void What_a_finger_slides_on_to_counts(string scene)
    {
        using var tester = new Playtester(scene);
        var (turn, before) = (tester.PlayToTurn(2), tester.Results);
        tester.Pull(turn.Wrong!.Thing, turn.Right.Thing.Position);
        tester.Host.Run(3);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>In pixels, from the first thing to the last, or on past that.</summary>
    [Theory]
    [InlineData("Game_028", 6, 297, 983, 314)]
    [InlineData("Game_138", 1, 454, 826, 352)]
    // From one to the next.
    [InlineData("Game_138", 1, 454, 578, 352)]
    [InlineData("Game_182", 1, 444, 1004, 364)]
    [InlineData("Game_183", 1, 276, 1004, 504)]
    [InlineData("Game_194", 4, 819, 1014, 260)]
    [InlineData("Game_370", 1, 432, 821, 356)]
    [InlineData("Game_263", 2, 323, 957, 390)]
    [InlineData("Game_361", 1, 408, 872, 376)]
    [InlineData("Game_361", 1, 408, 640, 376)]
    [InlineData("Game_361", 1, 400, 880, 435)]
    [InlineData("Game_377", 2, 610, 1140, 602)]
    [InlineData("Game_483", 1, 376, 904, 424)]
    [InlineData("Game_564", 2, 371, 910, 425)]
    [InlineData("Game_564", 3, 334, 910, 425)]
    [InlineData("Game_564", 4, 318, 902, 425)]
    [InlineData("GP_Game_138", 4, 445, 816, 350)]
    [InlineData("GP_Game_183", 4, 484, 588, 504)]
    [InlineData("GP_Game_598", 3, 360, 970, 334)]
    public void What_she_has_made_stays_while_a_finger_slides_along_it(
        string scene,
        int round,
        float from,
        float to,
        float y
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var turns = World.Find<AnswerKey>()!.Rounds[round - 1];
        // After the button, other attempts may follow.
        foreach (var turn in turns.TakeWhile(turn => turn != turns[^1]))
        {
            tester.Perform(turn.Right);
            tester.Host.Run(2);
        }
        tester.Host.Drag(new Vector2(from, y), new Vector2(to, y));
        tester.Host.Run(1);
        tester.Tap(turns[^1].Right.Thing);
        Assert.True(tester.Game.challengeCompleted);
        Assert.DoesNotContain('0', tester.Results);
    }

    /// <summary>
    /// Half past three, whose equal digits she taps briskly, and twice each. A wrong one goes where her finger rests.
    /// </summary>
    [Fact]
    public void A_written_time_stays_while_it_is_read_with_a_finger()
    {
        using var tester = Playing.At("Game_603", 2, out Override_Game_603_ChallengeController game);
        void Touch(double pause, params SceneObject[] things)
        {
            foreach (var thing in things)
            {
                tester.Touch(thing);
                tester.Host.Run(pause);
            }
            tester.Host.Run(2);
        }
        SceneObject[] written = [.. game.Boxes.Select(box => box.numbersActivate)];

        Touch(0.5, [.. Enumerable.Repeat(game.OptionObject(3), 4), game.OptionObject(9)]);
        Touch(0.6, written);
        Assert.All(game.Boxes, box => Assert.True(box.IsFilled));

        Touch(0.6, written[0]);
        Touch(0.6, written[2]);
        Assert.Equal([true, true, false], game.Boxes.Select(box => box.IsFilled));

        Touch(0.6, game.OptionObject(0));
        Touch(0.6, game.greenButtton);
        Assert.EndsWith("1", tester.Results);
        Assert.DoesNotContain('0', tester.Results);
    }
}
